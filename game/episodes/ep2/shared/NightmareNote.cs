namespace Lantern.Graphs;

/// <summary>A page of the tale that lies scattered through the nightmare: he bends down, reads and rises.</summary>
public abstract class NightmareNote : Graph
{
    protected NightmareNote([Names(Named.Paper)] string page, string statistic) => OnReact(() => Read(page, statistic));

    /// <summary>Between the page and his rising.</summary>
    protected virtual Chain AfterReading() => Chain.Done;

    async Chain Read(string page, string statistic)
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        await ShowPaperTaleUI(page);
        ShowInventory(false);
        await AfterReading();
        await PlayCharacterAnimation("Varaza", RiseUp, backToIdle: true);
        StatBoolSet(statistic, true);
        CutsceneEnd();
        ReactDone();
    }
}
