namespace Lantern.Rooms;

/// <summary>First only a candle; then the attic round it, with the doctor in a chair and Rizadavu before him.</summary>
public sealed class ep6_prehypnosis : Ep6SeanceRoom
{
    protected override void Build()
    {
        var holding = Pose.Seated with { Holds = Ep6Townsfolk.Match };
        var doctor = Sitting(holding).Does(new Move("giving-candle", 3, holding, holding with { NearHand = Pose.Reach.NearHand }, Asleep));
        var matte = Card("Black_Matte", new Cut()).NotSaved();
        var candle = Card("Candle", Candle(120).Sized(2).Raised(-160)).Hidden().NotSaved();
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
}
