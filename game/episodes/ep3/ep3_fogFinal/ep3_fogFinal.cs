namespace Lantern.Rooms;

/// <summary>The far side of the fog, where little lamps mark an aisle to the theatre.</summary>
public sealed class ep3_fogFinal : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1700, 400, 1500);
        Meadow();
        Fog(300, 760);

        foreach (var from in MazeRoom.Names)
            Spawn(from, 240, 740, Right);
        LeftEdge.LeadsTo<ep3_fogEntrance>();
        At(800, 650, Footlights(5)).Flat().Hotspot("INT_FOG_LAMPS");
        Hang(1450, 660, People.ManInBlack.Draw(Pose.Idle), "gfx_MysteriousManFog").Flip().Fades("MisteriousmanFog-exit", 2, 1, 0);
        Area("trigger_mysteriousManFog", 1000, 60, new ep3_fogFinal_trigger_mysteriousMan_Component()).TriggeredOnlyBy("Player");
        RightEdge.LeadsTo<ep3_theatreEntrance>();
        Point(1900, 540).LoopsSound("FX_FOG_NOTHING");
        Runs(new ep3_room_fogFinal_Component { Spawpoints = Spawns });
    }
}
