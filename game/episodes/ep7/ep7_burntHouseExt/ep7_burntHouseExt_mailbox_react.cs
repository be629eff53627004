namespace Lantern.Graphs;

public sealed class ep7_burntHouseExt_mailbox_react : Graph
{
    public required SceneObject LookAt;

    [Names(Named.Item, Needed = true)]
    public string ItemIDToCatch = "";
    public required SceneObject LetterAndRing;

    public ep7_burntHouseExt_mailbox_react() => OnReact(TakeLetter);

    async Chain TakeLetter()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think("MAILBOX_OPEN_REACT");
        await PlayCharacterAnimation("", Crouch);
        await Delay(.5f);
        await SetState("GFX_MAILBOX", "Open");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await Delay(1);
        await ShowPaperUI("MAILBOX_LETTER");
        await Delay(1);
        await ShakeOutRing();
        CutsceneEnd();
        ReactDone();
    }

    async Chain ShakeOutRing()
    {
        await Think("MAILBOX_OPEN_REACT2");
        await Delay(.5f);
        _ = FullImageShow(LetterAndRing);
        await Delay(1.5f);
        await Think("MAILBOX_OPEN_REACT3");
        DisableObject(Self);
        InventoryAddItem(ItemIDToCatch);
        EnableObject("INT_MAILBOX_OPEN2");
        await Delay(.5f);
        _ = FullImageHide();
    }
}
