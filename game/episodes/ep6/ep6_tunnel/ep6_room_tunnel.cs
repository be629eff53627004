namespace Lantern.Graphs;

/// <summary>Whoever comes through here begins the maze anew.</summary>
public sealed class ep6_room_tunnel : Season2RoomGraph
{
    protected override void Arrange()
    {
        FlagNumberSet("MAZE_ROOM_INDEX", 1);
        FlagNumberSet("MAZE_TOTAL_ROOMS", 0);
        FlagNumberSet("MAZE_PREV_ROOM_INDEX", 0);
    }

    protected override async Chain Start()
    {
        Nested<mansion_nomusic_zone>().In();
        if (FirstTime("EP6_TUNNEL_FIRST_TIME"))
        {
            CutsceneStart();
            await Delay(2);
            await ThinkInCutscene("TUNNEL_FIRST_TIME", "NOTE_ON_THE_FLOOR");
        }
        RoomStartDone();
    }
}
