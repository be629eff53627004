/*
 * Swaps the battery for an empty post: picture and spot go, INT_NO_BATTERY comes and INV_BATTERY
 * is added, with a thought beforehand the first time only.
 */
namespace Lantern.Graphs;

/// <summary>He takes the flat battery off its post.</summary>
public sealed class ep7_lightroomBattery_battery_react : Graph
{
    public ep7_lightroomBattery_battery_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        if (Once("BATTERY_THINK_REACT_ONCE"))
            await Think("BATTERY_REACT");
        DisableObject("GFX_BATTERY");
        EnableObject("INT_NO_BATTERY");
        InventoryAddItem("INV_BATTERY");
        DisableObject("INT_BATTERY");
        CutsceneEnd();
        ReactDone();
        PlaySound("SFX_UNPLUG");
    }
}
