/*
 * Builds the attic for the start of the hypnosis, with two layers over it: a black card, and above
 * that a card with nothing but a candle. The room graph shows the candle first, fades it out and
 * then lifts the black to uncover the doctor and his friend. Both cards are kept out of the saved
 * state.
 */
namespace Lantern.Rooms;

/// <summary>First only a candle in rings of its own light; then the hull of the attic round it, and a shadow that leans over the doctor.</summary>
public sealed class ep6_prehypnosis : Ep6SeanceRoom
{
    protected override void Build()
    {
        // Shared by the friend and the shadow behind him, so the two lean alike.
        var leaning = Pose.Reach with { Lean = 22, Nod = 8 };
        Hull(Ep6HouseMoods.Tar with { Sky = 0x24406A });
        Gleam(900, 600, 900, 700, .7f, warm: true);
        Shadow(1310, 680, People.Rizadavu.Draw(leaning), -1.5f, 1.3f, lean: -.14f, depth: .55f);
        Ribs();
        Friend(1090, 800, leaning);
        var holding = Pose.Seated with { Holds = Ep6Flats.Taper, NearHand = new(84, -60) };
        // Each pose is built from the one before it, so the taper stays in the doctor's hand while
        // his arm goes out and his head sinks from 16 to 30.
        var giving = holding with { Lean = 8, Nod = 16, NearHand = new(126, -10) };
        var doctor = Sitter(760, 802, holding).Does(new Move("giving-candle", 3, holding, giving, giving with { Nod = 30 }));
        var matte = Card("Black_Matte", new Cut()).NotSaved().Fades("Lifts", 2, 1, 0);
        // Hidden until the graph enables it; Candle and FadeOutCandle are both taken from this
        // card.
        var candle = Card("Candle", Halo()).Hidden().NotSaved();
        Runs(
            new ep6_room_prehypnosis_Component
            {
                ZizuvurazChair = doctor,
                First_Part_Duration = 3,
                Candle = candle,
                FT = ViewText(960, 860, 48).Fades("FadeIn", .8f, 0, 1).Fades("FadeOut", .6f, 1, 0),
                FadeOutCandle = candle.Fades("fadeout_candle", 2, 1, 0),
                Black_Matte = matte,
            }
        );
    }

    /// <summary>
    /// Seven ovals shrink from 390 to 102 while their tone rises from .1 to .64, so the light
    /// gathers towards the flame. The candle, its drips, the wick and the dish are drawn over them.
    /// </summary>
    static Cut Halo() =>
        new Cut()
            .Repeat(7, (rings, i) => rings.Tone(.1f + i * .09f).Oval(0, 130, 390 - i * 48))
            .Tone(1)
            .Shape("-34,-230 34,-230 34,40 ~12,30 ~-14,34 -34,48")
            .Taper(8, 15, "34,34 38,-50")
            .Taper(6, 12, "-34,40 -37,-4")
            .Flame.Shape("~0,48 ~32,96 ~18,170 2,240 ~-14,170 ~-32,96")
            .Tone(1)
            .Oval(0, 100, 14, 38)
            .Tone(-1)
            .Line(5, "0,32 ~0,66 6,82")
            .Shape("-120,-200 120,-200 ~70,-236 -70,-236");
}
