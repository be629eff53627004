namespace Lantern.Graphs;

/// <summary>The shower again, with nothing left to wash away.</summary>
public sealed class ep2_bathroom_react_tap_flushed : ShowerTap
{
    protected override async Chain Run()
    {
        await TurnOn(OpenTheDoorPing, Orientation.NormalRight);
        await LetItRun();
        await TurnOff();
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, Orientation.NormalRight);
    }
}
