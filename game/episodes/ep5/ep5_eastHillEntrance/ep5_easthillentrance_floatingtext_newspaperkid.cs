namespace Lantern.Graphs;

/// <summary>He cries his headlines in turn, and after a talk goes on with the next.</summary>
public sealed class ep5_easthillentrance_floatingtext_newspaperkid : Graph
{
    [Names(Named.Floating)]
    public List<string> NEWSPAPERKID_PHRASES = [];

    readonly StdDelay breath = new();
    int next;

    public ep5_easthillentrance_floatingtext_newspaperkid()
    {
        OnCustomEvent("NEWSPAPERKID_FLOATING_TEXT_EVENT", Cry);
        OnCustomEvent("STOP_FLOATING_TEXT_NEWSPAPER_KID", Hush);
    }

    async Chain Cry()
    {
        while (true)
        {
            await Delay(breath, 3);
            if (next < NEWSPAPERKID_PHRASES.Count)
                await ShowFloatingText(Self, NEWSPAPERKID_PHRASES[next++], 2);
            else
                next = 0;
        }
    }

    async Chain Hush()
    {
        HideFloatingText(Self);
        StopDelay(breath);
    }
}
