namespace Lantern.Graphs;

public sealed class ep5_inv_lockerkey : Graph
{
    public ep5_inv_lockerkey() => OnCombine("CMB_LOCKER", Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, Orientation.UpLeft);
        PlaySound("FX_LOCKER_OPEN");
        await Delay(0.6f);
        InventoryRemoveItem("INV_LOCKERKEY");
        _ = SetState("SCN_LOCKER", "locker_open");
        MakeVisible("SCN_INSIDE_LOCKER");
        await PlayCharacterAnimation("", PickPong, Orientation.UpLeft, backToIdle: true);
        DisableObjects("INT_LOCKER", "CMB_LOCKER");
        EnableObject("SCN_INSIDE_LOCKER");
        CutsceneEnd();
        ReactDone();
    }
}
