namespace Lantern.Rooms;

/// <summary>The violinist lives in a room shaped like his violin: the pages that he has thrown away drift against the walls, and the moon falls through a sound hole on a bare dummy.</summary>
public sealed class ep3_violinistRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3HouseMoods.Varnish;
        Depth(back: 650, far: .74f, near: .88f, tone: .08f);
        Backlight(1000, 400, 1300, .14f);
        Mass(
            .44f,
            "40,650 ~50,420 ~170,190 ~400,100 ~560,126 660,110 ~664,210 ~760,290 ~900,290 ~980,220 984,140 ~1090,166 ~1280,150 ~1480,250 ~1580,450 1590,650",
            low: .86f,
            Cover.Planks
        );
        Paste(
            0,
            0,
            new Cut().Line(
                5,
                "64,-650 ~74,-424 ~186,-208 ~402,-124 ~560,-150 638,-140 ~644,-222 ~752,-314 ~908,-314 ~1002,-230 1006,-172 ~1090,-190 ~1278,-174 ~1464,-268 ~1556,-454 1566,-650"
            ),
            .2f
        );
        Paving(Ground.Boards, "0,650 1920,650 1920,1080 0,1080", .56f, .26f, turn: 20);
        Gleam(760, 540, 800, 640, .6f, warm: true);
        Murk(960, 480, 1200, .8f);
        Outside(Moods.Moonlight, () =>
        {
            Ray("1440,250 1390,570 1290,730 ~1130,750 960,706", .4f, .3f);
            Gleam(1130, 716, 520, 130, 1);
        });
        Paste(0, 0, Ep3MusicRoom.Whirl(), .08f);
        Paste(110, 690, Ep3MusicRoom.Drift(620, 190, 90), .08f);
        Paste(1500, 668, Ep3MusicRoom.Drift(300, 70, 26), .08f);

        Paste(1000, 668, Ep3MusicRoom.MusicStand(), .04f, .76f);
        Paste(1370, 590, Ep3MusicRoom.SoundHole(), .1f, .86f).UsedFrom(1500, 730).Hotspot("INT_SOUND_HOLE");
        Gleam(1720, 520, 480, 620, .4f, warm: true);
        Stand(1760, Ep3House.Door()).UsedFrom(1600, 730).LeadsTo<ep3_firstFloorCorridor>(Ep3House.Door(open: true));
        Hang(380, 510, Ep3MusicRoom.Portrait())
            .Size(1.1f)
            .UsedFrom(530, 730)
            .Hotspot("INT_VIOLINIST_PORTRAIT")
            .Refuses(("INV_FEATHER", "FEATHER_WITH_PORTRAIT"), ("INV_FEATHER_RESIN", "FEATHER_WITH_PORTRAIT"));
        At(480, 800, Items.MusicSheet().Sized(.75f)).Flat().PickUp("INV_MUSICSHEET", "MUSICSHEET_TAKEN");

        // he faces right; from the mannequin he is seen up and to the left
        var violinist = Person(720, 690, Ep3Cast.violinist, name: "gfx_Violinist").UsedFrom(910, 700);
        violinist.Talks("ACT_VIOLINIST", "ep3_violinist");
        violinist.AcceptsItems(
            "CMB_VIOLINIST",
            ("INV_MASK_BROKEN", "BROKEN_MASK_WITH_VIOLINIST"),
            ("INV_MUSICSHEET", "SHEET_WITH_VIOLINIST"),
            ("INV_VIOLIN", "VIOLIN_WITH_VIOLINIST"),
            ("INV_MAUSOLEUMKEY", "KEY_WITH_VIOLINIST")
        );

        var mannequin = At(1140, 706, Ep3MusicRoom.Dummy()).UsedFrom(1280, 740);
        mannequin.Hotspot("INT_MANNEQUIN", new ep3_violinistRoom_inspect_mannequin_Component());
        mannequin.AcceptsItems(
            "CMB_MANNEQUIN",
            ("INV_MASK_BROKEN", "BROKEN_MASK_WITH_MANNEQUIN"),
            ("INV_GLOVES", "GLOVES_WITH_MANNEQUIN"),
            ("INV_FEATHER", "FEATHER_WITH_MANNEQUIN"),
            ("INV_FEATHER_RESIN", "FEATHER_WITH_MANNEQUIN")
        );
        At(1140, 707, Ep3MusicRoom.Gown(), "gfx_Dress_On_Manequin").Flat().Hidden();
        At(1140, 708, Ep3Items.Wig().Sized(1.25f).Raised(286), "gfx_Wig_On_Manequin").Flat().Hidden();
        At(1140, 709, Ep3Items.SingersMask().Sized(.8f).Raised(332), "gfx_Mask_On_Manequin").Flat().Hidden();

        Walk = "440,676 1380,676 1440,704 1840,690 1840,835 300,835 440,730";
        Runs(
            new ep3_room_violinistRoom_Component
            {
                Spawpoints = Spawns,
                RP_VIOLINIST = Point(920, 700),
                FT_VIOLINIST = Text(820, 150, autohide: true),
            }
        );
    }
}
