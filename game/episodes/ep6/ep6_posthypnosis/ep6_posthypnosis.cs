namespace Lantern.Rooms;

/// <summary>The attic gone cold and blue, the candle a stump, and the way down chalked all over the planks.</summary>
public sealed class ep6_posthypnosis : Ep6SeanceRoom
{
    protected override void Build()
    {
        Hull(Ep6HouseMoods.DogWatch);
        Paste(500, 470, ChalkedWay(), 0);
        Ribs();
        Ray("860,300 1060,290 1000,840 520,840", .4f, .3f);
        At(1010, 770, Crate(110)).On(0, Candle(10));
        Sitter(800, 802, Pose.Seated with { Nod = 12, NearHand = new(78, -40), FarHand = new(92, -30) });
        Friend(1160, 800, Pose.Idle with { Lean = 14, Nod = 10, NearHand = new(40, -36), FarHand = new(50, -50), Holds = Held.None });
        Runs(
            new ep6_room_posthypnosis_Component
            {
                BlackMate = BlackSheet("BlackMate").Fades("FadeIn", 2, 1, 0),
                FT_WAKEUP = ViewText(960, 500, 96).Fades("To-Visible", .2f, 0, 1).Fades("To-Invisible", 1, 1, 0),
            }
        );
    }

    /// <summary>A house, steps, and a long arrow that ends at a stage.</summary>
    static Cut ChalkedWay() =>
        new Cut()
            .Pale.Line(4, "40,60 42,130 96,178 150,128 148,58 38,62")
            .Line(4, "126,152 128,196 146,194 146,134")
            .Line(4, "150,60 190,58 192,30 232,30 234,2 276,2 278,-26 320,-28")
            .Line(4, "330,-30 ~420,-10 ~470,-70 ~420,-90 ~440,-30 ~600,-20 780,-80")
            .Line(4, "748,-46 782,-80 734,-90")
            .Line(4, "800,-170 802,-50 950,-54 954,-172 798,-170")
            .Line(4, "876,-54 ~850,-100 806,-124")
            .Line(4, "878,-54 ~906,-102 950,-126");
}
