namespace Lantern.Rooms;

/// <summary>The chapter card: the cracked mask hangs on its strings between the curtains, and two crows wait.</summary>
public sealed class ep8_chapterTitle : RoomScene
{
    protected override void Build()
    {
        Mood = Ep8BackstageMoods.Gilding;
        var mask = Ep8Rigging.Flown(new Cut().Put(Ep8Items.BrokenMask(), 0, -150, 2.5f, 5), 110, 300);
        var stage = new Cut()
            .Put(mask, 0, 210)
            .Put(Crow(Bird.Stands), -150, 0, 1.3f)
            .Put(Crow(Bird.Calls), 150, 0, 1.3f, flip: true)
            .Pair(new Cut().Put(StageCurtain(230, 440), 330, 440, flip: true))
            .Put(Valance(700, 70, 5), 0, 460)
            .Flame.Box(-370, -8, 740, 4);
        ChapterCard("", Emblems.Vignette(stage));
        Runs(new ep8_chapter_title_Component());
    }
}
