namespace Lantern.Graphs;

/// <summary>Opens the host page's form for opinions.</summary>
[Palette("_QEV/Utils", "Invoke Feedback URL")]
public sealed class Act_WebFeedback : GraphLogic
{
    public bool Out => true;

    public void In() => World.Current.Machine.CallHostPage("feedback_url");
}
