namespace Lantern.Graphs;

/// <summary>Whether the host page's translation has come.</summary>
[Palette("_QEV/Util", "Custom Loc Processed")]
public sealed class Act_CustomLocProcessed : GraphLogic
{
    public bool Yes { get; private set; }
    public bool No { get; private set; }

    public void In()
    {
        var locale = GameManager.Instance.Locazalization;
        locale.AdquireBrowserLanguage("");
        Yes = locale.BrowserLocProcessed;
        No = !Yes;
    }
}
