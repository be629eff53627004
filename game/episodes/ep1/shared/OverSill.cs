namespace Lantern.Graphs;

/// <summary>He leaves by a window, and the ledge behind it.</summary>
public sealed class OverSill : Graph
{
    [Names(Named.Room, Needed = true)]
    public string To = "";

    public OverSill() => OnDoorOpen(ClimbOut);

    async Chain ClimbOut()
    {
        CutsceneStart();
        LookAtDoor(Self);
        await PlayCharacterCustomAnimation("Varaza", "OverSill");
        LoadRoom(To, fadeOut: true);
    }
}
