namespace Lantern.Rooms;

/// <summary>Rirevezer's house and its tower from afar, above rust-coloured woods.</summary>
public sealed class ep4_entrance : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Afterglow;

        // the graph raises the view by 347 pixels
        Height = Scene.Height + 360;
        Backlight(1100, 60, 1200, .8f);
        Hang(1100, 520, Manor());
        Hill(.3f, "0,620 ~600,520 ~1100,490 1920,600");
        Hang(960, 900, Grove(1900, 14, 40));

        ChapterCard("blackscreen", Ep4Cards.Chapter()).Hidden().NotSaved();
        Runs(new ep4_room_entrance_Component { ep4_camera = Point(960, 540) });
    }
}
