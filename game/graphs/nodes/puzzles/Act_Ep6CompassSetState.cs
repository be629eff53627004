namespace Lantern.Graphs;

[Palette("_QEV/Ep6", "Compass Set State")]
public sealed class Act_Ep6CompassSetState : GraphLogic
{
    public bool Out => true;

    public void In(Ep6InvCompass.CompassStates newState) => World.Current.Find<Ep6InvCompass>()?.State = newState;
}
