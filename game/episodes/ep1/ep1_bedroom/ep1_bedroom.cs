namespace Lantern.Rooms;

/// <summary>The master's bedroom, and a window to the room next door.</summary>
partial class ep1_bedroom
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Lit(1440, 330, 1050, .8f);
        Floor();
        Wall(Cover.Paper, 150);
        Doorway<ep1_firstFloorCorridor>(280);

        // the window: first looked at, then a way, once its catch is open
        var window = Hang(1440, 500, SashWindow(210, 330));
        Hang(1290, 110, Curtain(120, 480));
        Hang(1590, 110, Curtain(120, 480)).Flip();
        var way = window.LeadsTo<ep1_office>(OpenSash(210, 330), Locked("BEDROOM_WINDOW_LOCKED")).Hidden();
        way.Takes("CMB_DOOR_BEDROOM_OFFICE");
        window.Hot("INT_WINDOW", new ep1_bedroom_window_inspect_Component { SENTENCE = "BEDROOM_WINDOW_DESC", DoLookAt = true });
        Tunnel("110,615 110,80 1810,80 1810,615", 3, 1.5f, .34f);

        Stand(1080, Wardrobe()).Hot("INT_WARDROBE");
        Rug(940, 760, 660, 110);
        At(680, 662, Bed(440)).Hot("INT_BED");
        var stand = At(925, 660, Nightstand());
        stand.On(-10, Items.Candle().Sized(.6f));
        stand.On(30, Items.Key().Sized(.45f), "gfx_basement_key").PickUp("INV_BASEMENT_KEY");
        Hang(680, 250, Portrait(150, 3)).Hot("INT_BED_PICTURE");

        // a low table that he can walk behind
        var table = At(1180, 800, Table(300, 110), "table");
        table.On(40, Books(4, 7));
        At(1180, 800, Table(300, 110), "table_AP").Flat().OverPeople().Hidden();
        Area("TRIGGER_TABLE", 1180, 735, 300, 60, new ep1_bedroom_trigger_table_Component());

        Front(1800, 1110, Wardrobe()).Size(1.6f);
        Plays(new ep1_room_Bedroom_Component { SpawnPoints = Spawns });
    }
}
