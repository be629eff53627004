namespace Lantern.Graphs;

/// <summary>Draws a dial lit or dark, as the radio is.</summary>
[Palette("_QEV/Puzzles", "PLZ0 Dial Update")]
public sealed class Act_Ep6DialUpdate : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? Dial) => Dial.OrNull()?.Get<Ep6RadioDial>()?.UpdateFrame();
}
