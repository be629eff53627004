namespace Lantern.Rooms;

/// <summary>The chapter card: the mask, with its cracks.</summary>
public sealed class ep8_chapterTitle : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        ChapterCard("", Emblems.Vignette(Ep8Items.BrokenMask().Sized(2.4f)));
        Runs(new ep8_chapter_title_Component());
    }
}
