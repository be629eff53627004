/*
 * Keeps a voice calling at uneven intervals between a start and a stop event. Call loops while
 * running is set, and both of its waits use pause, so Stop can reach either.
 */
namespace Lantern.Graphs;

/// <summary>Vezir calls from his cell, every few seconds.</summary>
public sealed class ep5_gallery_inside_screams : Graph
{
    readonly StdDelay pause = new();
    bool running;

    public ep5_gallery_inside_screams()
    {
        OnCustomEvent("INSIDE_SCREAMS_START", Call);
        OnCustomEvent(name => name == "INSIDE_SCREAMS_STOP" ? Stop() : Chain.Done);
    }

    async Chain Call()
    {
        running = true;
        await Delay(pause, 3);
        while (running)
        {
            PlaySound("SFX_INSIDE_SCREAMS", Self);
            _ = SetAnimatorState("GFX_PRISONER", "Calls");
            await ShowFloatingText(Self, "INSIDE_SCREAMS_" + RandomInt(1, 4), 3);
            await Delay(pause, RandomFloat(2.5f, 5.5f));
        }
    }

    async Chain Stop()
    {
        // The flag falls before the wait is stopped, so a loop that wakes finds it already down.
        running = false;
        StopDelay(pause);
    }
}
