namespace Lantern.Graphs;

/// <summary>Answers the event that is called SHOW and then like its own object.</summary>
public abstract class AnswersItsShow : Graph
{
    protected AnswersItsShow() => OnCustomEvent(name => name == "SHOW" + Self.Name ? Show() : Chain.Done);

    protected abstract Chain Show();
}
