namespace Lantern.Rooms;

/// <summary>The chapter card: the doctor before a shut gate.</summary>
public sealed class ep5_chapterTitle : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        ChapterCard("", Emblems.Vignette(new Cut().Put(Gate(260, 330), 66, 0, .56f).Put(People.Zizuvuraz.Draw(Pose.Idle), -110, 0, .62f)));
        Runs(new ep5_chapter_title_Component());
    }
}
