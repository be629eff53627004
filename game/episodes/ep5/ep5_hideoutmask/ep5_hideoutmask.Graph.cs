namespace Lantern.Graphs;

public sealed class ep5_hideoutmask : Graph
{
    public ep5_hideoutmask() => OnRoom(async () => RoomAwakeDone(), Start, () => ExitStopping(0, "FX_MACHINE_RUNNING", "AMB_SEE_MASK"));

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        PlaySound("FX_MACHINE_RUNNING", loop: true);
        PlaySound("AMB_SEE_MASK", loop: true);
        await Delay(2);
        await Think("INT_THING_INSPECT");
        ShowInventory(false);
        CutsceneEnd();
        RoomStartDone();
    }
}
