namespace Lantern.Graphs;

/// <summary>
/// A step of a slideshow, on the picture or text that it shows. The room's long animation calls it by an event named "SHOW" or "HIDE" and the
/// object's name.
/// </summary>
public abstract class SlideStep : Graph
{
    protected void OnShow(Func<Chain> chain) => OnCalled("SHOW", chain);

    protected void OnHide(Func<Chain> chain) => OnCalled("HIDE", chain);

    void OnCalled(string call, Func<Chain> chain) => OnCustomEvent(name => name == call + Self.Name ? chain() : Chain.Done);
}
