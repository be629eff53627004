namespace Lantern.Graphs;

/// <summary>Up the ladder, a word with the lock, and down again.</summary>
public sealed class ep1_office_react_metal_trap_door : Graph
{
    public ep1_office_react_metal_trap_door() => OnReact(Climb);

    async Chain Climb()
    {
        CutsceneStart();
        PlaySound("FX_STEP_LADDER");
        _ = PlayCharacterCustomAnimation("Varaza", "StairsUp");
        await Delay(3);
        await Think("METAL_TRAP_DOOR_USE");
        PlaySound("FX_STEP_LADDER");
        _ = PlayCharacterCustomAnimation("Varaza", "StairsDown");
        await Delay(3);
        CutsceneEnd();
        ReactDone();
    }
}
