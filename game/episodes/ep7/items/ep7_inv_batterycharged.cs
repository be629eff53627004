/*
 * Puts the charged battery on the post in Install, or goes to ep7_lightroomBattery from the second
 * post, and tells the other graphs by an event once the flag and objects are set.
 */
namespace Lantern.Graphs;

/// <summary>Goes back on its post for good.</summary>
public sealed class ep7_inv_batterycharged : Graph
{
    public ep7_inv_batterycharged()
    {
        OnCombine("CMB_BATTERYPOST", Install);
        OnCombine("CMB_BATTERYPOST_2", StepCloser);
    }

    async Chain Install()
    {
        CutsceneStart();
        await Delay(1);
        EnableObject("GFX_BATTERY");
        _ = SetState("GFX_BATTERY", "Charged");
        await PlaySoundToEnd("SFX_PLUG_IN");
        await Think("BATTERY_CHARGED_ON_POST");
        InventoryRemoveItem("INV_BATTERYCHARGED");
        EnableObject("INT_BATTERY_CHARGED");
        // INT_BATTERY belongs to the uncharged battery, whose graph enables it, so it goes along
        // with the object for the empty post.
        DisableObjects("INT_NO_BATTERY", "INT_BATTERY");
        FlagBoolSet("BATTERY_CHARGED_INSTALLED", true);
        CutsceneEnd();
        SendCustomEvent("BATTERY_CHARGED_INSTALLED", toAll: true);
    }

    async Chain StepCloser()
    {
        FlagStringSet("BATTERY_TO_COMBINE", "INV_BATTERYCHARGED");
        LoadRoom("ep7_lightroomBattery", fadeOut: true);
    }
}
