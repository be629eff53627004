namespace Lantern.Rooms;

/// <summary>The master's bedroom, and a window to the room next door.</summary>
public sealed class ep1_bedroom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Claret;
        Backlight(1380, 330, 1250, .84f);
        Floor();
        Wall(Cover.Paper, 150);
        Doorway<ep1_firstFloorCorridor>(290);
        Hang(700, 330, Portrait(130, 3)).Hotspot("INT_BED_PICTURE").UsedFrom(760, 720);
        Stand(1210, Wardrobe()).Size(1.25f).Hotspot("INT_WARDROBE");

        // the window: first looked at, then a way, once its catch is open
        var window = Hang(1570, 520, SashWindow(210, 420)).UsedFrom(1470, 650);
        var way = window.LeadsTo<ep1_office>(OpenSash(210, 420), Locked("BEDROOM_WINDOW_LOCKED")).Hidden();
        way.AcceptsItems("CMB_DOOR_BEDROOM_OFFICE");
        window.Hotspot("INT_WINDOW", new ep1_bedroom_window_inspect_Component { SENTENCE = "BEDROOM_WINDOW_DESC", DoLookAt = true });
        Hang(1570, 150, Drapes(440, 620));
        NestedFrames("150,615 150,150 ~220,76 330,60 1590,60 ~1700,76 1770,150 1770,615", 3, 1.5f, .32f);
        Shaft("1500,380 1640,380 1480,900 1060,900", .22f);

        Rug(860, 765, 760, 100);
        FootstepArea("FS_CARPET", 860, 765, 760, 100);
        At(690, 680, FourPoster()).Within("455,500 925,500 925,680 455,680").Hotspot("INT_BED");
        var stand = At(1010, 665, Nightstand().Sized(1.2f));
        stand.On(-30, Candle(40));
        stand.On(18, Items.Key().Tipped(-40).Sized(.75f), "gfx_basement_key").UsedFrom(1110, 690).PickUp("INV_BASEMENT_KEY");

        // a low table that he can walk behind
        var table = Table(280, 120).Put(Books(4, 7), 50, 132).Put(Items.Bottle(), -70, 132, .6f);
        At(1330, 805, table, "table");
        At(1330, 805, table, "table_AP").Flat().OverPeople().Hidden();
        Area("TRIGGER_TABLE", 1330, 740, 300, 60, new ep1_bedroom_trigger_table_Component());

        Front(1840, 1150, Armchair()).Size(1.6f).Flip();
        Front(-20, -10, Drape(170, 1100, red: false));
        Runs(new ep1_room_Bedroom_Component { SpawnPoints = Spawns });
    }
}
