/*
 * Answers a look at the battery post with a thought once SPOTLIGHT_ON is set, and until then loads
 * the close-up, with a thought before it the first time.
 */
namespace Lantern.Graphs;

/// <summary>Leads to the close-up of the post, until the lamp burns.</summary>
public sealed class ep7_lightRoom_batterypost_inspect : Graph
{
    public ep7_lightRoom_batterypost_inspect() => OnInspect(Look);

    async Chain Look()
    {
        if (FlagBoolCheck("SPOTLIGHT_ON"))
        {
            await ThinkInCutscene("BATTERYPOST_SPOTLIGHTON_INSPECT");
            InspectDone();
            return;
        }
        if (Once("WATCH_BATTERY_POST_ONCE"))
            await ThinkInCutscene("BATTERYPOST_INSPECT");
        LoadRoom("ep7_lightroomBattery", fadeOut: true);
    }
}
