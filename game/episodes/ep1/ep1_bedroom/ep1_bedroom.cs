namespace Lantern.Rooms;

/// <summary>The master's bedroom: a bed under a crown and two great red curtains, for a man who slept beneath it.</summary>
public sealed class ep1_bedroom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Claret;
        Depth(back: 650, far: .66f, near: .96f, vanishing: 860, tone: .1f);
        Backlight(900, 460, 1200, .05f);
        Paving(Ground.Boards, "-20,650 1500,650 1960,800 1960,1080 -20,1080", .5f, .26f, turn: 90);
        WallAlong("-20,650 1500,650", 1000, .36f, .46f, Cover.Paper, wainscot: 150);
        var side = WallAlong("1500,650 1960,800", 1000, .4f, .22f, Cover.Paper, wainscot: 150);
        Rug(820, 776, 760, 100);
        FootstepArea("FS_CARPET", 820, 776, 760, 100);
        Murk(900, 480, 1150, .85f);
        Gleam(1160, 560, 700, 700, .55f, warm: true);
        Gleam(340, 540, 460, 620, .55f, warm: true);
        Mass(.6f, "780,90 860,90 1100,450 1100,650 540,650 540,450", low: .95f, Cover.Stripes);
        Outside(Moods.Moonlight, () => Shine(side, .5f, 170, SashWindow(300, 594), reach: 1, aside: .15f, power: .55f));
        Gleam(1560, 560, 380, 560, .35f);
        Gleam(820, 440, 520, 620, .6f, warm: true);
        Stand(820, Ep1Bedchamber.Canopy());

        Stand(200, PanelDoor()).UsedFrom(330, 690).LeadsTo<ep1_firstFloorCorridor>(PanelDoor(open: true));
        Hang(820, 320, Portrait(120, 3)).UsedFrom(1060, 760).Hotspot("INT_BED_PICTURE");
        Stand(1370, Wardrobe()).Size(1.2f).UsedFrom(1250, 684).Hotspot("INT_WARDROBE");

        // the window: first looked at, then a way, once its catch is open
        var window = Hang(side, .5f, 170, Ep1Bedchamber.LedgeWindow(open: false)).UsedFrom(1540, 730);
        var way = window.LeadsTo<ep1_office>(Slanted(side, .5f, 170, Ep1Bedchamber.LedgeWindow(open: true)), Locked("BEDROOM_WINDOW_LOCKED")).Hidden();
        way.AcceptsItems("CMB_DOOR_BEDROOM_OFFICE", ("INV_CROWBAR", "CATCH_WITH_CROWBAR"), ("INV_BASEMENT_KEY", "CATCH_WITH_KEY"));
        window.Hotspot("INT_WINDOW", new ep1_bedroom_window_inspect_Component { SENTENCE = "BEDROOM_WINDOW_DESC", DoLookAt = true });

        At(820, 710, Ep1Bedchamber.Bed()).UsedFrom(560, 740).Hotspot("INT_BED");
        var stand = At(1150, 706, Nightstand().Sized(1.25f));
        stand.On(-34, Candle(40));
        stand.On(16, Items.Key().Tipped(-40).Sized(.9f), "gfx_basement_key").UsedFrom(1240, 722).PickUp("INV_BASEMENT_KEY");

        // a low table that he can walk behind
        var table = Table(240, 100).Put(Books(3, 7), 40, 112).Put(Items.Bottle(), -60, 112, .6f).Muted();
        At(1400, 826, table, "table");
        At(1400, 826, table, "table_AP").Flat().OverPeople().Hidden();
        Area("TRIGGER_TABLE", 1400, 762, 300, 60, new ep1_bedroom_trigger_table_Component());

        Front(70, 1110, Armchair().Muted()).Size(1.5f);
        Walk = "160,676 1480,676 1800,790 1800,835 240,835";
        Runs(new ep1_room_Bedroom_Component { SpawnPoints = Spawns });
    }
}
