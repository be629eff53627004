namespace Lantern.Rooms;

/// <summary>The long way home, twice over in the wet pavement: cemetery railings, shut houses, a map-seller's window, and a signpost where the town gives out.</summary>
public sealed class ep7_streetRaining : NarratedRoom
{
    const float Kerb = 744;

    protected override void Build()
    {
        (Mood, Width, Haze) = (Ep7FrameMoods.Downpour, 4400, 0);
        Depth(back: 684, far: .66f, near: .7f, tone: .05f);
        (Glare, FloorMaterial) = (.15f, "FS_STONE");
        Town();
        Water(Kerb, 9);
        InWater("Zizuvuraz", Kerb);
        Walk = $"60,690 4340,690 4340,{Kerb + 20} 60,{Kerb + 20}";
        Particles(2200, 0, Weather.Rain(4400));
        CameraObject.With(FollowForwardCamera.Rightwards());
        Spawn<ep7_cemetery>(240, Kerb - 8);

        var matte = Matte("GFX_BLACKMATTE_STREET", 0, 1);
        var label = Narration(960, 930, "FT_STREETRAINING");

        // a line needs about 700 pixels on foot; the last is still shown at the street's end
        for (var line = 1; line <= 4; line++)
        {
            var x = line * 820 - 380;
            Area($"TRG_RAIN_{line}", x, 80, new ep7_streetRaining_trigger_enter_Component { FT_STREETRAINING = label, FT_SENTENCE = $"SENTENCE{line}" });
            if (line < 4)
                Area($"TRG_RAIN_HUSH_{line}", x + 690, 80, new ep7_streetRaining_trigger_exit_Component());
        }
        Area(
            "TRG_RAIN_END",
            3620,
            80,
            new ep7_streetRaining_trigger_end_Component
            {
                EndWP = Point(4280, Kerb - 8),
                BlackMatte = matte,
                FT = Narration(960, 540, "FT_STREET_END"),
            }
        );
        Runs(new ep7_room_street_raining_Component { SpawnPoints = Spawns });
    }

    void Town()
    {
        Heavens(4000, 660, .3f, .8f);
        Gleam(4000, 620, 2000, 900, 1);
        Billows(.4f, "-60,-60 4460,-60 4460,60 3700,170 2900,120 2000,230 1000,160 -60,280", low: .5f, puff: 64);
        Billows(.2f, "-60,-60 3700,-60 3000,40 1900,90 900,40 -60,130", low: .3f, puff: 54);
        Hill(.66f, "3000,640 ~3500,580 ~3900,640 ~4200,600 4400,620");
        Paste(520, 680, Church().Muted(), .56f, .66f);
        for (var i = 0; i < 16; i++)
            Paste(900 + i * 150, 680, House(300, 520 + i * 83 % 260 - i * 14, i, 0).Muted(), .58f, .5f);
        for (var i = 0; i < 4; i++)
            Paste(1200 + i * 270, 684, House(380, 560 + i * 130 % 240, i + 3, i == 2 ? 4 : 0, i % 2 == 0 ? Roof.Stepped : Roof.Pointed).Unlit(), .42f, .68f);
        Fog(500, 720, .6f);
        foreach (var (x, h) in new[] { (70, 560), (330, 400), (760, 470) })
            Paste(x, 684, Ep7Mourning.Cypress(h), .36f);
        Paste(440, 684, Fence(1300, 220), .2f, .68f);
        Paste(2740, 684, Ep7Mourning.MapShop(), .16f, .68f);
        foreach (var x in new[] { 980, 1600, 2240, 3330 })
        {
            Ray($"{x - 14},270 {x + 14},270 {x + 210},684 {x - 210},684", .42f, .3f, warm: true);
            Paste(x, 684, StreetLamp(), .05f, .72f);
        }
        Paste(3900, 684, Ep7Mourning.Signpost().Leaning(.05f), .04f, .72f);
        Paste(3900, 684, Grasses(900, 50, 3, .3f), .05f);
        Mass(.6f, $"-9,680 4409,680 4409,{Kerb} -9,{Kerb}", low: .46f);
        foreach (var x in new[] { 980, 1600, 2240, 2740, 3330 })
            Gleam(x, 706, 620, 70, .8f, warm: true);
    }
}
