namespace Lantern.Graphs;

/// <summary>The man in black unlocks the house and goes in.</summary>
public sealed class ep3_fogEntrance_trigger_mysteriousMan_hall : Ep3TriggerGraph
{
    public required SceneObject wp_mysteriousMan_hall;

    public ep3_fogEntrance_trigger_mysteriousMan_hall() => OnTriggerOnce(ShowIn);

    async Chain ShowIn()
    {
        HoldPlayer();
        CharacterLookAtDirection("Varaza", UpRight);
        await SetAnimatorState("gfx_MisteriousMan", "MisteriousMan-idle-upRight");
        PlaySound("FX_DOOR_OPEN");
        DoorOpen("DOOR_FOGENTRANCE_HALL");
        await Delay(0.75f);
        DisableObject("NavObstacle");
        await MoveCharacter("misteriousMan", wp_mysteriousMan_hall);
        EnableObject("NavObstacle");
        DisableObject("gfx_MisteriousMan");
        CutsceneEnd();
        FlagBoolSet("MYSTERIOUS_MAN_AT_FOG_ENTRANCE", false);
        FlagBoolSet("MYSTERIOUS_MAN_END", true);
    }
}
