namespace Lantern.Rooms;

/// <summary>The passage from the undertaker's store to the street, lined with coffin lids.</summary>
public sealed class ep3_awakeningCorridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(1640, 400, 1200);
        Floor(Ground.Slabs);
        Wall(Cover.Plain);
        LeftEdge.LeadsTo<ep3_awakeningCoffin>();
        Stand(720, Canvases()).Hotspot("INT_CORRIDOR_LIDS");
        At(1240, 650, Pot()).Hotspot("INT_CORRIDOR_BUCKET");
        At(1000, 790, Feathers()).Flat().Hotspot("INT_CORRIDOR_FOOTPRINTS");
        Stand(1640, Archway()).LeadsTo<ep3_backstreet>().StandsOpen();
        Point(1640, 540).LoopsSound("FX_AMBIENCE_COFFIN_STORE");
        Runs(new ep3_room_awakeningCorridor_Component { Spawpoints = Spawns });
    }
}
