/*
 * Handles the uncharged battery on its three targets. The post takes it back, the bicycle charges
 * it once BIKE_FIXED is set, and the second post leads to another room. Charging swaps INV_BATTERY
 * for INV_BATTERYCHARGED, which has its own graph.
 */
namespace Lantern.Graphs;

/// <summary>Is charged on the mended bicycle, or put back as it is.</summary>
public sealed class ep7_inv_battery : Graph
{
    public ep7_inv_battery()
    {
        OnCombine("CMB_BATTERYPOST", PutBack);
        OnCombine("CMB_BIKE", () => FlagBoolCheck("BIKE_FIXED") ? Charge() : ThinkInCutscene("BATTERY_COMBINATION_NO_CHAINFIXED"));
        OnCombine("CMB_BATTERYPOST_2", StepCloser);
    }

    async Chain PutBack()
    {
        CutsceneStart();
        if (Once("PUT_AGAIN_BATTERY_ON_POST"))
            await Think("BATTERY_AGAIN_ON_POST");
        InventoryRemoveItem("INV_BATTERY");
        EnableObjects("GFX_BATTERY", "INT_BATTERY");
        DisableObject("INT_NO_BATTERY");
        CutsceneEnd();
        PlaySound("SFX_PLUG_IN");
    }

    async Chain Charge()
    {
        CutsceneStart();
        await Think("BATTERY_COMBINATION");
        InventoryRemoveItem("INV_BATTERY");
        MakeInvisible("INT_BIKE_2");
        EnableObject("GFX_BIKE_CHARGING");
        // Started but not awaited yet, so that the wheel and the sound run along with it; the
        // await below holds the scene until it ends.
        var spun = StartFakeAnimation("GFX_FAKE_ZIZUVURAZ_SPIN_WHEEL", "zizuvuraz-spin-wheel");
        _ = SetAnimatorState("GFX_BACK_WHEEL", "Spins");
        PlaySound("SFX_CHARGE_BATTERY");
        await spun;
        FinishFakeAnimation("GFX_FAKE_ZIZUVURAZ_SPIN_WHEEL");
        DisableObject("GFX_BIKE_CHARGING");
        MakeVisible("INT_BIKE_2");
        InventoryAddItem("INV_BATTERYCHARGED");
        FlagBoolSet("BATTERY_CHARGED", true);
        await Delay(1);
        await Think("BATTERY_CHARGED");
        CutsceneEnd();
        SendCustomEvent("STATUE_FALLING", toAll: true);
    }

    async Chain StepCloser()
    {
        // Records which of the two batteries was used, so it has to be set before the room
        // changes.
        FlagStringSet("BATTERY_TO_COMBINE", "INV_BATTERY");
        LoadRoom("ep7_lightroomBattery", fadeOut: true);
    }
}
