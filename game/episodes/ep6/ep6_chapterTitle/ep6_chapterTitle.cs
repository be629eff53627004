namespace Lantern.Rooms;

/// <summary>The chapter card: the manor on a rock that the sea has eaten away.</summary>
public sealed class ep6_chapterTitle : RoomScene
{
    protected override void Build()
    {
        Mood = Ep6HouseMoods.Salt;
        ChapterCard(
            "",
            Emblems.Vignette(
                new Cut()
                    .Put(new Cut().Tone(.4f).Put(Waves(720, 50).Darker(-.4f)), 0, 10, .5f)
                    .Tone(-1)
                    .Shape("-260,-10 -250,150 ~-100,140 76,132 60,108 -10,92 -50,50 -96,34 -90,-10")
                    .Box(-300, -60, 600, 62)
                    .Put(Ep6Landmarks.Manor().Inked(), 10, 130, .46f)
                    .Put(Ep6Landmarks.Gull().Silhouette(-1), 140, 130, .4f)
            )
        );
        Runs(new ep6_chapter_title_Component());
    }
}
