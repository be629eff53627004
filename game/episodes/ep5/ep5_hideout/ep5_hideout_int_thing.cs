/*
 * Handles the figure with the mask: inspecting loads the close-up room, reacting takes the mask
 * here and runs the machine down.
 */
namespace Lantern.Graphs;

/// <summary>A look at it leads to the close-up.</summary>
public sealed class ep5_hideout_int_thing : Graph
{
    public ep5_hideout_int_thing()
    {
        OnInspect(async () => LoadRoom("ep5_hideoutmask", true));
        OnReact(Take);
    }

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        InventoryAddItem("INV_THING");
        StopSound("FX_MACHINE_RUNNING", .5f);
        PlaySound("FX_MACHINE_SHUTDOWN");
        // The run-down is started now and awaited later, so the hand moves while the machine
        // slows, and the figures are swapped once it has stopped.
        var stopping = SetState("SCN_MACHINE", "stopping");
        _ = PlayCharacterAnimation("", PickPing, backToIdle: true);
        await stopping;
        DisableObject(Self);
        DisableObject("SCN_THING");
        EnableObject("INT_THING_BODY");
        CutsceneEnd();
        ReactDone();
    }
}
