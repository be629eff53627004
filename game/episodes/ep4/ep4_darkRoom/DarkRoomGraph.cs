namespace Lantern.Graphs;

/// <summary>Work in the dark room, where each light has its own figure of the inspector.</summary>
public abstract class DarkRoomGraph : Graph
{
    protected static bool IsRed => FlagBoolCheck("DARKROOM_RED");

    protected Chain ReachOut() =>
        IsRed ? PlayCharacterCustomAnimation("varazaDarkRoom", "OpeningUpPing")
        : FlagBoolCheck("DARKROOM_LAMP") ? PlayCharacterCustomAnimation("VarazaLamp", "OpenDoorPing")
        : PlayCharacterAnimation("Varaza", OpenTheDoorPing);

    protected Chain DrawBack() =>
        IsRed ? PlayCharacterCustomAnimation("varazaDarkRoom", "OpeningUpPong")
        : FlagBoolCheck("DARKROOM_LAMP") ? PlayCharacterCustomAnimation("VarazaLamp", "OpenDoorPong")
        : PlayCharacterAnimation("Varaza", OpenTheDoorPong, backToIdle: true);

    /// <summary>He bends over the tray, and thinks what he sees there.</summary>
    protected async Chain ThinkOverPlate([Names(Named.Thought)] string sentence, string scum)
    {
        EnableObjects("picture-detail", "picture-scum");
        _ = SetAnimatorState("picture-scum", scum);
        await Think(sentence);
        DisableObjects("picture-detail", "picture-scum");
    }
}
