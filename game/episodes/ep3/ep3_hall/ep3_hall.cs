namespace Lantern.Rooms;

/// <summary>The hall of the company's lodging house: coats by the front door, and in the dark beyond them the stairs and the back door.</summary>
public sealed class ep3_hall : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Midnight;
        Backlight(400, 330, 1600, .84f);
        Floor(Ground.Tiles);
        Wall(Cover.Paper, 150);

        Stand(220, PanelDoor(open: true)).LeadsTo<ep3_fogEntrance>().StandsOpen();
        Hang(480, 330, Aprons()).Hotspot("INT_HALL_PEGS");

        // the area crosses the whole floor, and all that can be used beyond it lies out of his reach from there
        Darkness("DARKNESS_HALL", 560);
        Area("trigger_noLamp", 700, 100, new ep3_hall_trigger_noLamp_Component { wp_noLamp = Point(420, 750) }).TriggeredOnlyBy("Player");

        At(1180, 660, Table(200)).On(0, Ep3Items.Gloves().Sized(.6f), "INT_GLOVES").Hidden().PickUp("INV_GLOVES", "GLOVES_TAKEN");
        At(1330, 790, Ep3House.Footprints()).Flat().Hotspot("INT_FOOTPRINTS");
        Stand(1440, Archway()).LeadsTo<ep3_firstFloorCorridor>().StandsOpen();
        ServiceDoor<ep3_backyard>(1740);

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_Hall_Component { Spawpoints = Spawns });
    }
}
