namespace Lantern.Graphs;

/// <summary>The old man has left a locked room.</summary>
public sealed class ep6_room_bedroom_hypnosis : Graph
{
    public required SceneObject Spawn_Point;
    public SceneObject? Walkmap;

    public ep6_room_bedroom_hypnosis() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        if (FlagBoolCheck("BIRDS_BOOK_TAKEN"))
            DisableObject("birdsbook_obs");
        await AwakeWith([Spawn_Point], "Zizuvuraz", "zizuvuraz");
    }

    async Chain Start()
    {
        if (!FlagBoolCheck("GUESTROOM_VISIT") && Once("INITIAL_CTS_BEDROOM_HYPNOSIS"))
            await MissHim();
        RoomStartDone();
    }

    async Chain MissHim()
    {
        CutsceneStart();
        PauseSong(true);
        await Delay(1);
        PlaySound("SFX_MENTOR_MISSING");
        await Think("CTS_BEDROOM_HYPNOSIS");
        CutsceneEnd();
        ResumeSong(false, false);
    }
}
