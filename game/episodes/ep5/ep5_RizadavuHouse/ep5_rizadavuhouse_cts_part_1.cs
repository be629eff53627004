namespace Lantern.Graphs;

public sealed class ep5_rizadavuhouse_cts_part_1 : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In()
    {
        PlaySound("FX_WAKEUP_AT_ZOROZAZOS");
        await Delay(1);
        await SetState("SCN_FAKE_ZIZUVURAZ", "WakingUp");
        _ = SetState("SCN_FAKE_ZIZUVURAZ", "Awake");
        await PlayDialog("ep5_rizadavu_1");
        await SetAnimatorState("SCN_FAKE_ZIZUVURAZ", "GetsUp");
        _ = SetState("SCN_FAKE_ZIZUVURAZ", "Off");
        ShowDialogueFrame(true);
        Raise(Out);
    }
}
