namespace Lantern.Rooms;

/// <summary>The chapter card: the manor on its rock.</summary>
public sealed class ep6_chapterTitle : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Afterglow;
        ChapterCard("", Emblems.Vignette(new Cut().Put(Rock(300, 110, 3)).Put(Mansion(), 0, 90, .22f)));
        Runs(new ep6_chapter_title_Component());
    }
}
