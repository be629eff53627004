namespace Lantern.Graphs;

[Palette("_QEV/Conditions", "COND0 Is Playing Music")]
public sealed class Node_CondIsPlayingMusic : GraphLogic
{
    public bool True { get; private set; }
    public bool False => !True;

    public void In() => True = GameManager.Instance.Audio.IsPlayingMusic;
}
