namespace Lantern.Graphs;

[Palette("_QEV/Puzzles", "PLZ0 PieceOfBlank Is Burning?")]
public sealed class Act_Ep5BlanketIsBurning : GraphLogic
{
    public bool Yes { get; private set; }
    public bool No { get; private set; }

    public void In()
    {
        Yes = Lookup.Carried<InvBurningBlanket>("INV_PIECEOFBLANKET") is { Burning: true };
        No = !Yes;
    }
}
