namespace Lantern.Graphs;

[Palette("_QEV/Puzzles", "PLZ0 Set PieceOfBlank on Fire")]
public sealed class Act_Ep5BurnBlanket : GraphLogic
{
    public bool Out => true;

    public void In() => Lookup.Carried<InvBurningBlanket>("INV_PIECEOFBLANKET")?.SetBurning();
}
