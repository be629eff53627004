namespace Lantern.Graphs;

/// <summary>She calls to her husband until somebody comes.</summary>
public sealed class ep5_opiumDen_opiumwife_ft : Graph
{
    readonly StdDelay pause = new();
    bool running;
    bool which_phrase;

    public ep5_opiumDen_opiumwife_ft()
    {
        OnCustomEvent("START_FT_OPIUMWIFE", Call);
        OnCustomEvent("STOP_FT_OPIUMWIFE", Hush);
    }

    async Chain Call()
    {
        running = true;
        while (running)
        {
            await Delay(pause, 3);
            await PlayerIsFree();
            if (!running)
                return;
            await ShowFloatingText(Self, which_phrase ? "OPIUMWIFE_FT_1" : "OPIUMWIFE_FT_2", 2);
            which_phrase = !which_phrase;
        }
    }

    async Chain Hush()
    {
        HideFloatingText(Self);
        running = false;
    }
}
