namespace Lantern.Rooms;

/// <summary>The chapter card: the doctor before the asylum, whose clock says two.</summary>
public sealed class ep5_chapterTitle : RoomScene
{
    protected override void Build()
    {
        Mood = Ep5HillMoods.Gaslight;
        ChapterCard("", Emblems.Vignette(new Cut().Put(Ep5Hill.Asylum().Darker(-.3f), 50, 0, .22f).Put(People.Zizuvuraz.Draw(Pose.Idle), -105, 0, .62f)));
        Runs(new ep5_chapter_title_Component());
    }
}
