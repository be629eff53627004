namespace Lantern.Rooms;

/// <summary>The playwright presents his three sets, and himself. Only the recap leads here.</summary>
public sealed class ep8_coldOpen : Ep8Film
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Plate("GFX_COLDOPEN1", Moods.Dust, Manor(), 1);
        Plate("GFX_COLDOPEN2", Moods.Mist, Waves()).Hidden();
        Plate("GFX_COLDOPEN3", Moods.Moss, Grove(1000, 7, 40), .7f).Hidden();
        Plate("GFX_COLDOPEN4", Moods.Tallow, People.Playwright.Draw(Pose.Talk), 2).Hidden();
        Point(960, 300).Speaks("Playwright", Regulars.Playwright.Voice);
        Runs(new ep8_room_coldOpen_Component());
    }
}
