namespace Lantern.Graphs;

public sealed class ep6_upcorridor_bedroom_open_event : Graph
{
    public ep6_upcorridor_bedroom_open_event() => OnDoorOpen(Enter);

    async Chain Enter()
    {
        CutsceneStart();
        LoadRoom(FlagBoolCheck("BEDROOM_DOOR_OPEN_AFTER_BACK") ? "ep6_bedroom_posthypnosis" : "ep6_bedroom", true);
    }
}
