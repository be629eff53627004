namespace Lantern.Graphs;

public sealed class Act_Ep6DialAdvance : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? Dial) => Dial.Living()?.Get<Ep6RadioDial>()?.Advance();
}
