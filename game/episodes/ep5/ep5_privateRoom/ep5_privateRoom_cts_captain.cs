namespace Lantern.Graphs;

/// <summary>How the captain moves while he talks.</summary>
public sealed class ep5_privateRoom_cts_captain : Graph
{
    public ep5_privateRoom_cts_captain()
    {
        OnCustomEvent("captain_dizzy", Reel);
        OnCustomEvent("captain_idle", Rest);
        OnCustomEvent("captain_talking", Speak);
    }

    async Chain Reel()
    {
        await SetAnimatorState("SCN_CAPTAIN", "dizzy");
        await Speak();
    }

    async Chain Rest()
    {
        _ = SetAnimatorState("SCN_CAPTAIN", "idle");
        DialogResume();
    }

    async Chain Speak()
    {
        _ = SetAnimatorState("SCN_CAPTAIN", "talking");
        DialogResume();
    }
}
