namespace Lantern.Graphs;

/// <summary>While it is on, only what is near the player can be used.</summary>
[Palette("_QEV/Room", "Enable Near Interaction")]
public sealed class Act_EnableNearInteraction : GraphLogic
{
    public bool Out => true;

    public void In(bool Enabled) => GameManager.Instance.Logic.EnableNearInteraction(Enabled);
}
