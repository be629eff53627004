/*
 * Picks the thought by the wheel's present state: DECO_WATERWHEEL_2 while it spins,
 * DECO_WATERWHEEL for any other.
 */
namespace Lantern.Graphs;

public sealed class ep7_millExt_waterwheel : Graph
{
    public ep7_millExt_waterwheel() => OnInspect(Look);

    async Chain Look()
    {
        LookAtObject(Self);
        await ThinkInCutscene(GetState("GFX_MILLEXT_WHEEL") == "MillSpinFull" ? "DECO_WATERWHEEL_2" : "DECO_WATERWHEEL");
        InspectDone();
    }
}
