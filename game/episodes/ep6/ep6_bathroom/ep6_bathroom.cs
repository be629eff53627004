/*
 * Builds the washroom around its mirror, which is made of layers at one spot: the glass that
 * carries the reflection, the scuttle frame that takes the items, and the writing that appears
 * under steam. The shower and the bathtub are side hotspots with answers of their own.
 */
using static Lantern.Art.Washroom;

namespace Lantern.Rooms;

/// <summary>A white-tiled cell in the dark, with a ship's scuttle far too large for a mirror. It shows him, and under steam what was written on it.</summary>
public sealed class ep6_bathroom : ManorCabin
{
    protected override void Build()
    {
        BelowDecks(Ep6CabinMoods.Salt, 1000, 300);
        Mass(.06f, "-9,-9 1929,-9 1929,1089 -9,1089");
        Mass(.16f, "500,790 ~450,400 ~560,70 ~1080,-30 ~1660,70 ~1780,400 1730,790", low: .36f);
        Mass(.56f, "560,700 ~520,400 ~620,110 ~1080,20 ~1610,110 ~1710,400 1670,700", low: .9f, Cover.Tiles);
        Paving(Ground.Tiles, "560,700 1670,700 1790,860 430,860", .74f, .24f, turn: 45);
        Gleam(1400, 420, 700, 800, .5f);
        Ray("200,700 360,700 620,840 230,840", .4f, .05f, warm: true);
        WalkBetween(200, 1660);

        CabinDoor<ep6_kitchen>(280);
        // Mounted before the frame at the same point and kept in a variable, because the
        // reflection needs it.
        var glass = Mounted(960, 630, Ep6Galley.RoundGlass());
        ReflectionOf("Zizuvuraz", glass, aside: -230, up: 90);
        var frame = Mounted(960, 630, Ep6Galley.Scuttle()).UsedFrom(1110, 740);
        frame.Hotspot("INT_MIRROR1");
        frame.AcceptsItems("CMB_MIRROR", ("INV_MATCHES", "MIRROR_MATCHES"));
        // Lies over the same glass with the same place to stand as INT_MIRROR1, and is hidden at
        // first.
        Over(960, 630, 540, 540).UsedFrom(1110, 740).Hotspot("INT_MIRROR2").Hidden();
        var pot = Hang(980, 662, Ep6Items.Teapot()).OverPeople();
        var steam = Hang(950, 612, new Cut().Pale.Taper(5, 70, "0,0 ~-34,90 ~24,210 ~-6,330 30,430")).OverPeople();
        // The empty picture for disabled leaves the glass clear. The transition builds the writing
        // in six steps, from one sixth to the whole, while its opacity goes from 0 to 1 over 1.6
        // seconds. The steam rises to .4 in the first half second and is gone by 1.55: at .8 it is
        // .4 * (1 - 0) = .4, at the end .4 * (1 - 1) = 0.
        Hang(975, 250, Misted(), "GFX_MIRROR")
            .Size(.92f)
            .States(("disabled", new Cut()), ("transition", Misted()), ("enabled", Misted()))
            .State(
                "transition",
                new Animation(1.6f)
                {
                    Frames = [.. Enumerable.Range(1, 6).Select(step => Misted(part: step / 6f))],
                    Opacity = (0, 1),
                    Cues = [pot.Cue.Seen(0, 1.6f, .08f), steam.Cue.Fades(time => .4f * (Easing.Between(time, 0, .5f) - Easing.Between(time, 1.1f, 1.55f)))],
                }
            );
        Paste(1620, Deck, Ep6Galley.Shower(), .05f);
        Over(1490, 340, 130, 130).UsedFrom(1290, 780).Hotspot("INT_SHOWER").Refuses(("INV_KNOB", "KNOB_WITH_SHOWER"));
        At(1490, 750, Bathtub())
            .UsedFrom(1290, 780)
            .Hotspot("INT_BATHTUB", new ep6_bathroom_inspect_clue_Component { CLUE_SENTENCE = "BATHTUB_CLUE", DEFAULT_INSPECT = "BATHTUB_DESC" })
            .Refuses(("INV_TEAPOT", "TEAPOT_WITH_BATHTUB"));

        Runs(new ep6_room_bathroom_Component { SpawnPoints = Spawns });
    }
}
