namespace Lantern.Platform.Scripting;

/// <summary>Walks a list one text a frame, the first within the call. Called again, it begins with the new list.</summary>
public sealed class StdForEachListStringAuto : LatentNode, IDriven
{
    string[] list = [];
    int next;
    bool running;
    bool due;

    /// <summary>Its argument is the text.</summary>
    public event Action<string>? Iteration;

    public event GraphEventHandler? Done;

    public void In(IEnumerable<string> List)
    {
        (list, next, running, due) = ([.. List], 0, true, false);
        if (list.Length > 0)
            Give();
    }

    public void Count(float seconds) => due = running;

    public void Drive()
    {
        if (!due)
            return;
        due = false;
        if (next < list.Length)
        {
            Give();
            return;
        }
        running = false;
        Finish(Done);
    }

    void Give() => Iteration?.Invoke(list[next++]);
}
