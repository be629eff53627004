namespace Lantern.Graphs;

/// <summary>A sound that is fading out counts as silent.</summary>
[Palette("_QEV/Conditions", "COND0 Is Playing SFX")]
public sealed class Node_CondIsPlayingSFX : GraphLogic
{
    public bool True { get; private set; }
    public bool False => !True;

    public void In(string Id) => True = GameManager.Instance.Audio.GetPlayingSfx(Id) != null;
}
