using static Lantern.Ep6InvCompass;

namespace Lantern.Graphs;

/// <summary>Without a compass it is in no state.</summary>
[Palette("_QEV/Ep6", "Compass Get State")]
public sealed class Act_Ep6CompassGetState : GraphLogic
{
    public bool Out => true;
    public bool Broken => State == CompassStates.Broken;
    public bool Working => State == CompassStates.Working;
    public bool Crazy => State == CompassStates.Crazy;

    internal CompassStates? State { get; private set; }

    public void In() => State = World.Current.Find<Ep6InvCompass>()?.State;
}
