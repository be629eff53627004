namespace Lantern.Graphs;

/// <summary>A memory whose talk has silent beats.</summary>
public abstract class PausingMemoryGraph : Graph
{
    protected PausingMemoryGraph() => OnCustomEvent("PAUSE", Pause);

    async Chain Pause()
    {
        ShowDialogueFrame(false);
        await Delay(1.5f);
        DialogResume();
    }
}
