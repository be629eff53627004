namespace Lantern.Graphs;

/// <summary>From the third plank to the fourth, somebody knocks.</summary>
public sealed class ep5_coldOpening_knock_door_events : Graph
{
    readonly StdDelay pause = new();
    bool stopped;

    public ep5_coldOpening_knock_door_events()
    {
        OnCustomEvent("DOOR_KNOCK_EVENT", Knock);
        OnCustomEvent("DOOR_KNOCK_EVENT_FINISH", Stop);
    }

    async Chain Knock()
    {
        while (!stopped)
        {
            await PlaySoundToEnd("SFX_COLDOPEN_DOOR", FindObject("DOOR_COLDOPEN"));
            await Delay(pause, 2.5f);
        }
    }

    async Chain Stop()
    {
        stopped = true;
        StopDelay(pause);
        StopSound("SFX_COLDOPEN_DOOR", 2);
    }
}
