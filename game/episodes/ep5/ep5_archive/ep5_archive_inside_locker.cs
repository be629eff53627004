namespace Lantern.Graphs;

public sealed class ep5_archive_inside_locker : Graph
{
    public ep5_archive_inside_locker()
    {
        OnInspect(Look);
        OnReact(Take);
    }

    async Chain Look()
    {
        await Think("INSIDE_LOCKER_INSPECT");
        GoOnByHand();
    }

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, Orientation.UpLeft);
        await Delay(0.3f);
        InventoryAddItem("INV_PICTURES");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        DisableObject(Self);
        EnableObject("SCN_LOCKER_EMPTY");
        FlagBoolSet("ARCHIVE_BOX_TAKEN", true);
        CutsceneEnd();
        ReactDone();
    }
}
