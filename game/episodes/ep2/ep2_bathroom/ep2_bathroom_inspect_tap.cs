namespace Lantern.Graphs;

/// <summary>The shower washes the shining thing away, and no net catches it.</summary>
[Unplaced("Without the tear the story could not go on.", Room = typeof(Rooms.ep2_bathroom))]
public sealed class ep2_bathroom_inspect_tap : ShowerTap
{
    protected override async Chain Run()
    {
        await TurnOn(PickPing, Orientation.UpRight);
        _ = WashAway();
        await LetItRun();
        Drip();
        _ = SetAnimatorState("WaterShower", "Idle");
        await PlayCharacterAnimation("Varaza", PickPong, Orientation.UpRight);
    }

    async Chain WashAway()
    {
        await Delay(1.7f);
        DisableObject("gfx_shiny_object");
    }
}
