using static Lantern.Ep6InvCompass;

namespace Lantern.Graphs;

/// <summary>Without a compass it is in no state.</summary>
public sealed class Act_Ep6CompassGetState : GraphLogic
{
    public bool Out => true;
    public bool Broken { get; private set; }
    public bool Working { get; private set; }
    public bool Crazy { get; private set; }

    public void In()
    {
        var state = World.Current.Find<Ep6InvCompass>()?.State;
        (Broken, Working, Crazy) = (state == CompassStates.Broken, state == CompassStates.Working, state == CompassStates.Crazy);
    }
}
