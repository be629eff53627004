namespace Lantern.Rooms;

/// <summary>A dream: a long path through snowy woods, past a school bell, a desk and a front door, to an open coffin.</summary>
public sealed class ep3_forestOfMemories : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Frost;
        Width = 4800;
        Backlight(2400, 300, 3000);
        Paste(2400, 620, Grove(4800, 30, 40), .55f);
        Meadow();
        Particles(2400, 0, Weather.Snow(4800));

        // each thing is looked at from before its memory; he comes back just beyond it
        Spawn<ep3_opening>(220, 740);
        At(900, 650, ClockBell().Raised(300)).Flat().UsedFrom(780, 700).Hotspot("INT_FOREST_BELL");
        Memory<ep3_schoolHallRMB>("trigger_schoolHall", 1150);
        At(2000, 650, SchoolDesk()).UsedFrom(1850, 700).Hotspot("INT_FOREST_DESK");
        Memory<ep3_classroomRMB>("trigger_classroom", 2250);
        At(3100, 650, PanelDoor()).UsedFrom(2950, 700).Hotspot("INT_FOREST_DOOR");
        Memory<ep3_varazasHouseRMB>("trigger_varazasHouse", 3350);
        At(4450, 700, Ep3Streets.Coffin(open: true)).Flat().UsedFrom(4100, 720).Hotspot("INT_FOREST_COFFIN");
        Area("trigger_awakeningCoffin", 4280, 60, new ep3_forestOfMemories_trigger_awakeningCoffin_Component());

        // the last memory switches both of the saved sheets
        BlackSheet("Blackscreen_forestOfMemories").Saved();
        Flash("Flash_forestOfMemories");
        Flash("FlashPost_forestOfMemories", white: true).Saved().Hidden();
        Runs(new ep3_room_forestOfMemories_Component { Spawpoints = Spawns });
    }

    /// <summary>Across the whole path. Its name is saved, so that it is walked into once.</summary>
    void Memory<TRoom>(string name, float x)
        where TRoom : RoomScene
    {
        Area(name, x, 60, new ep3_forestOfMemories_trigger_varazashouse_Component { Load_room = typeof(TRoom).Name });
        Spawn<TRoom>(x + 140, 740);
    }
}
