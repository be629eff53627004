using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>One great arch looks from the gallery into the horseshoe of Lantern House: drowned and green, and through the mask red, gold and sold out.</summary>
public sealed class ep8_theatre : RoomScene
{
    const int Middle = 1090;
    const int Foot = 700;
    const string Arch = "630,700 630,380 ~700,170 ~880,44 ~1090,10 ~1300,44 ~1480,170 1550,380 1550,700";

    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Depth(back: Foot, far: .66f, near: .78f, vanishing: Middle, tone: .12f);
        Glare = .15f;
        FloorMaterial = "FS_WATER";

        // ruin and whole theatre lie over one floor: nothing of either may stand in his way
        PictureGroup("GFX_FAKE_THEATRE", Ruin);
        PictureGroup("GFX_BACKGROUND_THEATRE", FirstNight, new SKRect(0, 0, 1920, Foot)).Hidden();
        PictureGroup("GFX_FLOOR_THEATRE", Carpet, new SKRect(0, Foot, 1920, 1080)).Hidden();
        Front(330, -6, Ep8Auditorium.Weed(700, 260, 4), "GFX_FAKE_FOREGROUND_THEATRE");
        Particles(720, 690, Mist(), "Fog-1_1");
        Particles(960, 700, Mist(), "Fog-1_2");
        Particles(1220, 690, Mist(), "Fog-2_1");
        Particles(1460, 700, Mist(), "Fog-2_2");
        Hang(1720, Foot + 4, Ep8Auditorium.FallenWay(), "INT_DECO_THEATRE_RUINS")
            .Hotspot()
            .Refuses(("INV_MASKPIECE1", "PIECE_WITH_RUINS"), ("INV_MASKPIECE2", "PIECE_WITH_RUINS"), ("INV_MASKPIECE3", "PIECE_WITH_RUINS"))
            .UsedFrom(1470, 740);
        Hang(Middle, 0, Ep8Auditorium.Chandelier(lit: true).Sized(1.2f), "INT_DECO_THEATRE").Tone(0).Hidden().Hotspot().UsedFrom(Middle - 80, 750);

        Spot("720,70 1460,70 1460,580 720,580").UsedFrom(Middle - 260, 750).Hotspot("INT_DROWNED_HOUSE");
        Spot("720,270 1460,270 1460,580 720,580").UsedFrom(Middle - 260, 750).Hotspot("INT_FULL_HOUSE").Hidden();

        var poster = Hang(440, 570, Ep8Items.Poster().Sized(2.6f), "GFX_POSTER");
        poster
            .Hotspot(
                "INT_POSTER",
                new ep8_theatreGallery_poster_React_Component { Poster = FullImage(Ep8Items.Poster().Sized(5)), DelayBtwThinkAndPoster = .3f }
            )
            .UsedFrom(320, 730);
        poster.AcceptsItems("CMB_POSTER", ("INV_JAW", "POSTER_ON_WALL")).UsedFrom(320, 730);

        Spot("50,330 210,330 210,704 50,704").UsedFrom(140, 720).LeadsTo<ep8_hub1>();
        Stand(450, Curtained(), "DOOR_THEATRE_THEATRESTAGE").Hidden().LeadsTo<ep8_theatreStage>().StandsOpen();
        Stand(1730, Curtained(), "DOOR_THEATRE_THEATRESTAGE_2").Hidden().LeadsTo<ep8_theatreStage>().StandsOpen();
        Walk = "100,710 1820,710 1840,826 80,826";
        Runs(new ep8_room_theatreGallery_Component { SpawnPoints = Spawns });
    }

    /// <summary>It rises from the drowned stalls, behind whoever looks down on them.</summary>
    static ParticleEmitter Mist()
    {
        var mist = Weather.Smoke();
        (mist.Color, mist.SortingLayer) = (new(.82f, .95f, .8f, .2f), SortingLayers.BeforePlayer);
        return mist;
    }

    void Ruin()
    {
        Heavens(Middle, 560, 1, .88f);
        Mass(.5f, "600,-9 940,-9 980,50 1040,70 1020,120 1100,150 1170,110 1240,124 1230,60 1300,-9 1600,-9 1600,240 600,240", low: .7f);
        House(whole: false);
        Mass(.66f, $"600,620 1600,620 1600,{Foot} 600,{Foot}", low: .74f);
        Fog(520, Foot, .6f);
        Paste(1200, 170, new Cut().Put(Ep8Auditorium.Chandelier(lit: false), turn: 16), .08f, .85f);
        Paste(1200, 170, new Cut().Line(5, "0,0 -40,150"), .08f);
        Paste(Middle, 660, Ep8Auditorium.Row(21, taken: false), .56f, .4f);
        Ray("980,60 1230,70 1040,700 560,700", .5f, .1f);
        Gallery(Cover.Stone, .16f, .54f);
        Paste(640, Foot, Banister(420, 0, 150), .05f, .7f);
        Paste(1320, Foot + 36, new Cut().Put(Banister(320, 0, 150), turn: 9), .05f, .7f);
        foreach (var (x, y) in new[] { (720, 110), (850, 30), (1370, 50), (1490, 150) })
            Paste(x, y, Ep8Auditorium.Weed(130, 230, x), .08f);
        Gleam(420, 500, 520, 620, .55f);
        Paving(Ground.Slabs, $"0,{Foot} 1920,{Foot} 1920,1080 0,1080", .5f, .16f);
        Murk(960, 480, 1300, .7f);
        Paste(130, Foot, Lancet(200, 520), .1f, .66f);
        Water(Foot + 14);
    }

    void FirstNight()
    {
        Mood = Ep8Auditorium.Gala;
        Heavens(Middle, 560, .7f, 1);
        Paste(Middle, 570, Knoll(300, 60), .66f);
        Paste(Middle, 420, Ep8Slides.FiveToThree(), .1f, .22f);
        Paste(Middle - 40, 566, Chair().Put(People.Varaza.Draw(Ep8Finale.WithBook), 8), .1f, .2f);
        Mass(.4f, "600,-9 1600,-9 1600,240 600,240", low: .66f);
        Mass(.5f, $"600,580 1600,580 1600,{Foot} 600,{Foot}");
        House(whole: true);
        for (var row = 0; row < 3; row++)
            Paste(Middle, 640 + row * 32, Ep8Auditorium.Row(25 - row * 3, row), .6f - row * .06f, .3f + row * .09f);
        Gleam(Middle, 170, 800, 520, .6f, warm: true);
        Gallery(Cover.Stripes, .26f, .48f);
        Paste(0, 0, new Cut().Flame.Line(5, Arch).Warped(SKMatrix.CreateScale(1, -1)), .1f);
        Paste(630, Foot, Banister(1310, 0, 150), .06f, .7f);
        foreach (var x in new[] { 450, 1730 })
        {
            Gleam(x, 400, 480, 700, .4f, warm: true);
            Paste(x, 350, Candelabra().Unlit().Body.Box(-190, -22, 380, 24), .08f, .6f);
        }
        Murk(Middle, 400, 1400, .7f);
        Gleam(140, 540, 420, 620, .45f, warm: true);
    }

    void House(bool whole)
    {
        Paste(Middle, 570, Ep8Auditorium.Proscenium(whole), whole ? .44f : .7f);
        Paste(Middle, 490, Ep8Auditorium.Tiers(whole), whole ? .42f : .68f);
    }

    void Gallery(Cover cover, float high, float low)
    {
        Mass(high, $"-9,-9 -9,{Foot} {Arch} 1930,{Foot} 1930,-9", low, cover);
        Paste(0, 0, new Cut().Line(34, Arch).Warped(SKMatrix.CreateScale(1, -1)), .07f);
    }

    void Carpet()
    {
        Mood = Ep8Auditorium.Gala;
        Paving(Ground.Boards, $"0,{Foot - 6} 1920,{Foot - 6} 1920,1080 0,1080", .56f, .2f);
        Ray($"640,{Foot} 1540,{Foot} 1800,900 380,900", .5f, 0, warm: true);
        Shadow(630, Foot, Banister(1310, 0, 150), .7f, -.6f, depth: .4f);
    }
}
