namespace Lantern.Graphs;

/// <summary>The radio plays what its dials say.</summary>
[Palette("_QEV/Puzzles", "PLZ0 Update Radio")]
public sealed class Act_Ep6UpdateRadio : GraphLogic
{
    public bool Out => true;

    public void In() => World.Current.Find<Ep6RadioPuzzle>()?.PlayRightTrack();
}
