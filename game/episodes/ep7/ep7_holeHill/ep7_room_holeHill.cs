namespace Lantern.Graphs;

/// <summary>Who stays long enough hears a voice.</summary>
public sealed class ep7_room_holeHill : Season2RoomGraph
{
    bool leaving;

    protected override async Chain Start()
    {
        RoomStartDone();
        PlaySound("AMB_HOLE_HILL", loop: true);
        await Delay(30);
        if (!leaving)
            PlaySound("AMB_HOLE_HILL_VOICE", loop: true);
    }

    protected override Chain Exit()
    {
        leaving = true;
        if (!NextRoomIs("ep7_holeHill"))
            FlagNumberSet("HOLE_WEIRD_SOUND_COUNT", 0);
        return ExitStopping(0.5f, "AMB_HOLE_HILL", "AMB_HOLE_HILL_VOICE");
    }
}
