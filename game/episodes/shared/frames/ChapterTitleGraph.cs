namespace Lantern.Graphs;

/// <summary>A room that is nothing but its chapter card: one tap leads on.</summary>
public abstract class ChapterTitleGraph : Graph
{
    readonly string next;

    protected ChapterTitleGraph([Names(Named.Room)] string next)
    {
        this.next = next;
        OnRoom(Awake, Start, ExitAtOnce, onOwnObject: true);
        OnCustomEvent("TRANSLATE_TEXTS", async () => ShowChapterTitle());
    }

    async Chain Awake()
    {
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        // whoever taps through the dark would never see it
        await RoomIsSeen();
        await WaitForClick();
        LoadRoom(next, fadeOut: true);
    }
}
