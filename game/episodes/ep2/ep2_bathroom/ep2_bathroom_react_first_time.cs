namespace Lantern.Graphs;

/// <summary>The shower washes what shines in the drain down into the net.</summary>
public sealed class ep2_bathroom_react_first_time : ShowerTap
{
    protected override async Chain Run()
    {
        await TurnOn(OpenTheDoorPing, Orientation.NormalRight);
        _ = FillPuddle();
        await LetItRun();
        _ = DrainPuddle();
        await TurnOff();
        DisableObjects("INT_TAP2", "INT_SHINY_OBJECT");
        EnableObjects("INT_TAP3", "INT_PUDDLE");
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, Orientation.NormalRight);
        FlagBoolSet("TEARDROP_IN_NET", true);
    }

    async Chain FillPuddle()
    {
        await Delay(.5f);
        _ = SetAnimatorState("gfx_puddle", "puddle_waterFillIn");
    }

    async Chain DrainPuddle()
    {
        await Delay(1);
        DisableObject("gfx_shiny_object");
        _ = SetAnimatorState("gfx_puddle", "puddle_waterFillOut");
    }
}
