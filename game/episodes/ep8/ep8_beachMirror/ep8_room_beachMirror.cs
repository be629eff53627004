namespace Lantern.Graphs;

public sealed class ep8_room_beachMirror : Season2RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        PlaySound("AMB_MAP", loop: true);
        Nested<ep8_play_piano_waltz_inverted>().External_1();
    }

    protected override async Chain Exit()
    {
        Nested<ep8_stop_piano_waltz_inv>().External_1();
        await ExitStopping(1, "AMB_MAP");
    }
}
