/*
 * Builds the cave of the cold open and the chain of work in it. INT_DYNAMITE can be used from the
 * start; its graph enables INT_PILLAR, whose graph enables INT_FUSE, so those two begin hidden.
 * The spark, the blast and the lent figures LADEN and EMPTY_HANDED lie ready for the graphs to
 * call by name, and a renamed id would break the chain.
 */
namespace Lantern.Rooms;

/// <summary>Thirty years ago, under the manor: one pillar holds open a throat of rock, and far down it stands a very small boy.</summary>
public sealed class ep6_coldOpen : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Depth(back: 690, far: .7f, near: .86f, vanishing: 1420, tone: .1f);
        Backlight(520, 520, 900, .74f);
        Mass(.5f, "-9,-9 1929,-9 1929,700 -9,700", low: .86f, Cover.Stone);
        Paving(Ground.Slabs, "-9,690 1929,690 1929,1090 -9,1090", .62f, .3f);
        Gleam(560, 540, 900, 760, .8f, warm: true);
        Murk(600, 520, 950, .96f);
        Outside(Moods.Moonlight, Passage);
        Mass(.03f, "-9,-9 1929,-9 1929,330 1800,200 1560,130 1330,190 1040,180 900,110 620,150 330,90 140,220 60,480 -9,560");
        var lantern = Paste(540, 120, HangingLantern(390).Unlit(), .04f, .8f).UsedFrom(480, 750);
        lantern.Hotspot("INT_COLDOPEN_LANTERN");
        // Takes the place of the first lantern hotspot when the sticks have been tied to the
        // pillar.
        lantern.Hotspot("INT_COLDOPEN_LANTERN_2").Hidden();
        // before the words there is only the lantern
        var flame = OverTheDark("", new Cut().Flame.Shape("-28,33 -2,33 -2,-33 -17,-33").Shape("28,33 2,33 2,-33 17,-33"));
        // The flame comes up from .4 to 1.4 s, flickers between .6 and 1, and dies from 3.4 to 4
        // s. ep6_room_coldOpen waits the same 4 s before its first title.
        AtFirst(
            4,
            flame
                .Cue.Fades(time => (.8f + .2f * MathF.Sin(time * 11)) * (Easing.Between(time, .4f, 1.4f) - Easing.Between(time, 3.4f, 4)))
                .Goes(_ => new(540, 490))
        );
        Paste(110, 830, Barrel().Muted(), .04f, 1.2f);
        Spot("1330,400 1620,400 1620,660 1330,660").UsedFrom(1330, 740).Hotspot("INT_COLDOPEN_PASSAGE");
        Particles(1400, 480, Weather.Motes(600, 400));
        Walk = "240,712 1500,712 1600,835 240,835";

        At(660, 716, Crate(170)).On(0, Ep6Blasting.Sticks(), "GFX_DYNAMITE").Hotspot("INT_DYNAMITE", new ep6_coldOpen_dynamite_react_Component());
        At(1180, 720, Ep6Blasting.Pillar().Sized(1.04f), "GFX_PILLAR")
            .UsedFrom(1040, 744)
            .Hotspot("INT_PILLAR", new ep6_coldOpen_dynamite_on_pillar_Component())
            .Hidden();
        At(1180, 722, Ep6Blasting.Sticks().Raised(130), "GFX_DYNAMITE_ON_PILLAR").Flat().Hidden();
        At(866, 770, Ep6Blasting.Fuse(), "INT_FUSE")
            .Flat()
            .Within("750,725 1130,690 1150,800 750,810")
            .UsedFrom(720, 790)
            .Hidden()
            .Hotspot(new ep6_coldOpen_fuse_react_Component());
        Spark();
        var blast = OverTheDark("GFX_BLAST", Ep6Blasting.Blast());
        // At 2.6 s the fade has reached 0 and the size 1.208, so nothing is left to cut off when
        // the state ends.
        blast.State("Goes up", 2.6f, [blast.Cue.Fades(time => 1 - time / 2.6f).Grows(time => 1 + time * .08f)]);
        Lender("LADEN", Ep6Cast.ladenWright);
        Lender("EMPTY_HANDED", Ep6Cast.wright);
        Spawn<ep6_startoptions>(350, 770);
        Runs(new ep6_room_coldOpen_Component { SpawnPoint = Spawns });
    }

    /// <summary>From the loose end of the fuse along the floor, and up the pillar.</summary>
    void Spark()
    {
        var spark = At(795, 762, Ep6Blasting.Spark(), "GFX_SPARK").Flat();
        // Each key is time, x, y. The spark reaches (1178, 589) at 2.1 s, about where the sticks
        // are tied, 722 - 130 = 592, and stays lit until 2.4 s.
        var way = new[] { (0f, 795f, 762f), (.3f, 834, 775), (.6f, 890, 746), (1, 961, 762), (1.4f, 1071, 731), (1.7f, 1142, 707), (2.1f, 1178, 589) };
        spark.State("Runs", 2.4f, [spark.Cue.Seen(0, 2.4f, fade: .1f).Goes(way)]);
    }

    void Passage()
    {
        var mouth = Ep6Blasting.Throat();
        // Each mouth is .78 the size of the one before and 11 higher, which gives the depth. Ring
        // 6 stands at (1476, 634) at about .23 of full size, close to the boy at (1490, 638).
        for (var ring = 0; ring < 7; ring++)
            Paste(1440 + ring * 6, 700 - ring * 11, mouth.Leaning(ring % 2 * .08f), .4f + ring * .09f, MathF.Pow(.78f, ring));
        Ray("1420,634 1530,634 1760,900 900,900", .4f, 0);
        Paste(1490, 638, People.Roro.Draw(Pose.Idle).Silhouette(), .08f, .42f).Flip();
    }
}
