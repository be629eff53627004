namespace Lantern.Graphs;

/// <summary>He lifts the trapdoor, and it grows dark as he goes down.</summary>
public sealed class ep2_classroom_react_trapdoor_open : Graph
{
    public ep2_classroom_react_trapdoor_open() => OnReact(GoDown);

    async Chain GoDown()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch, Orientation.NormalRight);
        PlaySound("FX_DOOR_OPEN");
        EnableObject("GFX_TRAPDOOR_OPEN");
        _ = MoveCharacter("Varaza", FindObject("wp_steps_down"));
        LoadRoom("ep2_basement", fadeOut: true);
    }
}
