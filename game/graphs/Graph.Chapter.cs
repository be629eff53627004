namespace Lantern.Graphs;

// The two lines of a chapter card. The parameters are there for the check, which reads names from calls.
public abstract partial class Graph
{
    protected void ShowChapterTitle(
        [Names(Named.Here)] string titleLabel = "FT_CHAPTER_TITLE",
        [Names(Named.Floating)] string title = "CHAPTERTITLE_TITLE",
        [Names(Named.Here)] string subtitleLabel = "FT_CHAPTER_SUBTITLE",
        [Names(Named.Floating)] string subtitle = "CHAPTERTITLE_SUBTITLE"
    )
    {
        _ = ShowFloatingText(FindObject(titleLabel), title);
        _ = ShowFloatingText(FindObject(subtitleLabel), subtitle);
    }

    protected void HideChapterTitle()
    {
        HideFloatingText(FindObject("FT_CHAPTER_TITLE"));
        HideFloatingText(FindObject("FT_CHAPTER_SUBTITLE"));
    }
}
