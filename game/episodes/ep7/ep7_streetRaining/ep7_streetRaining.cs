namespace Lantern.Rooms;

/// <summary>The long street home from the cemetery, in the rain.</summary>
public sealed class ep7_streetRaining : NarratedRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Moods.Moonlight, 5200);
        Backlight(3000, 400, 4200, .8f);
        Floor(Ground.Cobbles);
        for (var house = 0; house < 8; house++)
            Stand(300 + house * 650, House(460, 520, house));
        Particles(2600, 0, Weather.Rain(5200));
        Spawn<ep7_cemetery>(300, 760);
        var matte = Matte("GFX_BLACKMATTE_STREET", 0, 1);
        var label = Narration(960, 930, "FT_STREETRAINING");

        // a line needs about 800 pixels on foot; the last is still shown at the street's end
        for (var line = 1; line <= 4; line++)
        {
            var x = line * 1000 - 450;
            Area($"TRG_RAIN_{line}", x, 80, new ep7_streetRaining_trigger_enter_Component { FT_STREETRAINING = label, FT_SENTENCE = $"SENTENCE{line}" });
            if (line < 4)
                Area($"TRG_RAIN_HUSH_{line}", x + 830, 80, new ep7_streetRaining_trigger_exit_Component());
        }
        Area(
            "TRG_RAIN_END",
            4400,
            80,
            new ep7_streetRaining_trigger_end_Component
            {
                EndWP = Point(5050, 760),
                BlackMatte = matte,
                FT = Narration(960, 540, "FT_STREET_END"),
            }
        );
        Runs(new ep7_room_street_raining_Component { SpawnPoints = Spawns });
    }
}
