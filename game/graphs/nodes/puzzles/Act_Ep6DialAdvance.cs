namespace Lantern.Graphs;

[Palette("_QEV/Puzzles", "PLZ0 Dial Advance")]
public sealed class Act_Ep6DialAdvance : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? Dial) => Dial.OrNull()?.Get<Ep6RadioDial>()?.Advance();
}
