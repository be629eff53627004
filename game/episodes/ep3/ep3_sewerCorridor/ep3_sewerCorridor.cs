namespace Lantern.Rooms;

/// <summary>Roots fill the great ring of the sewer like a skirt, and in the thickest glows a hollow in the shape of a violin.</summary>
public sealed class ep3_sewerCorridor : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3CellarMoods.Sap;
        Depth(back: 700, far: .72f, near: .8f, vanishing: 1000, tone: .1f);
        Backlight(1000, 500, 1300, .4f);
        Mass(.3f, "-9,-9 1929,-9 1929,700 -9,700", low: .62f, Cover.Stone);
        Paste(1060, 700, Culvert(640, 6), .22f);
        Paste(900, 700, Ep3Sewers.Skirt(1300, 760, 16, 13, 4), .5f);
        Paving(Ground.Slabs, "0,700 1920,700 1920,790 0,790", .76f, .36f);
        Paste(900, 704, Ep3Sewers.Skirt(1000, 760, 8, 30, 11), .08f);
        Paste(900, 706, Ep3Sewers.Taproot(), .05f);
        Shadow(900, 704, Ep3Sewers.Skirt(1000, 760, 8, 30, 11), 1, -.3f, depth: .7f);
        Mass(.05f, "-9,790 1929,790 1929,812 -9,812");
        Water(812);
        Walk = "120,714 1884,714 1884,786 120,786";

        Paste(1830, 700, Culvert(300, 4), .1f).UsedFrom(1740, 740).LeadsTo<ep3_sewerPipes>().StandsOpen();
        At(1480, 764, Note().Sized(1.5f)).Flat().Hotspot("INT_FLOOR_NOTE", new ep3_sewerCorridor_sewer_note_inspect_Component());
        Hang(1346, 580, new Cut().Put(Ep3Sewers.Saw(), turn: 24)).UsedFrom(1470, 726).Hotspot("INT_SEWER_SAW");
        Hollow();

        // bolted until he has come down through it
        Stand(230, Ep3Sewers.DeliveryDoor(), "door-closed")
            .UsedFrom(390, 730)
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "STAIRWELL_DOOR_DESC" });
        var open = Stand(230, Ep3Sewers.DeliveryDoor(open: true), "door-opened").Hidden();
        Spot("150,340 310,340 310,700 150,700").UsedFrom(240, 724).LeadsTo<ep3_stairwell>().Highlights(open).Hidden();

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_sewerCorridor_Component { SpawnPoints = Spawns });
    }

    static float Left(float time) => 1 - Easing.Between(time, 0, 1.6f);

    /// <summary>Far above, the tree has come up through the paving.</summary>
    void Stones()
    {
        var stones = new List<Cue>();
        for (var i = 0; i < 9; i++)
        {
            var (x, from) = (860 + i * 157 % 420, 1.1f + i * .13f);
            var stone = Hang(x, 40, new Cut().Shape($"-{9 + i % 3 * 5},-7 -4,9 {8 + i % 4 * 4},5 10,-8")).TrueSize();
            stones.Add(stone.Cue.Seen(from, from + .62f, .05f).Goes(time => new(x, 40 + 680 * MathF.Pow(Math.Clamp((time - from) / .5f, 0, 1), 2))));
        }
        Point(0, 0, "gfx_FallingStones").NotSaved().State("Fall", 3, stones);
    }

    /// <summary>In the dark he reaches only what is near his feet, so it lies low. It covers the mouth that is left when it has closed.</summary>
    void Hollow()
    {
        var mouth = Hang(900, 490, Ep3Sewers.Hollow(), "gfx_HoleClosing").Size(1.4f);
        var violin = Hang(900, 556, new Cut().Put(Ep3Items.Violin(), 29, turn: 32)).Size(2.4f);
        mouth.State(
            "Plays",
            4,
            [
                mouth.Cue.Grows(time => 1 + .03f * MathF.Sin(time * 5)),
                violin
                    .Cue.Seen(0, fade: .1f)
                    .Goes((0, 985, 600), (1, 900, 556))
                    .Grows(time => .42f + .58f * Easing.Between(time, .1f, 1))
                    .Turns(time => time > 1 ? 3 * MathF.Sin(time * 14) : 0),
            ]
        );
        mouth.State("HoleClosing", 1.6f, [mouth.Cue.Grows(Left), violin.Cue.Grows(Left).Vanishes(1.55f)]);
        Stones();
        var hollow = Spot("810,280 990,280 990,600 810,600").UsedFrom(1070, 730);
        hollow.Hotspot("INT_TREE_HOLE");
        hollow.Hotspot("INT_TREE_HOLE_2").Hidden();
        hollow.AcceptsItems(
            "CMB_TREE_HOLE",
            ("INV_OILLAMP_LIGHTED", "LAMP_WITH_TREE_HOLE"),
            ("INV_MUSICSHEET", "SHEET_WITH_TREE_HOLE"),
            ("INV_DRESS", "COSTUME_WITH_TREE_HOLE"),
            ("INV_WIG", "COSTUME_WITH_TREE_HOLE"),
            ("INV_MASK_FIXED", "COSTUME_WITH_TREE_HOLE")
        );
    }
}
