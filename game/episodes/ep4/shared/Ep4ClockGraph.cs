namespace Lantern.Graphs;

/// <summary>What the close-ups of the two clocks share: the time and the flags that the debug event gives.</summary>
public abstract class Ep4ClockGraph : Ep4RoomGraph
{
    public List<string> _FLAG_LIST = [];
    public float _HOURS = 1;
    public float _MINUTES = 1;

    protected async Chain GiveDebugStory()
    {
        await GiveDebugItems();
        DebugSetFlags(_FLAG_LIST);
    }
}
