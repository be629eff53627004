namespace Lantern.Rooms;

/// <summary>The chapter card: a boat over a lantern. Nothing leads here; the arrival shows the title itself.</summary>
public sealed class ep7_chapterTitle : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        ChapterCard("", Emblems.Vignette(new Cut().Put(Boat(), 0, 130, .5f).Put(Items.Lantern(), 0, 10)));
        Runs(new ep7_chapter_title_Component());
    }
}
