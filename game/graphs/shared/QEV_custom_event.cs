namespace Lantern.Graphs;

/// <summary>Passes one custom event on.</summary>
public sealed class QEV_custom_event : Graph
{
    [Names(Named.Event)]
    public string Name = "";

    public event GraphEventHandler? On_Custom_Event;

    public QEV_custom_event() => OnCustomEvent(Compare);

    async Chain Compare(string name)
    {
        if (name == Name)
            Raise(On_Custom_Event);
    }
}
