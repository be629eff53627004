namespace Lantern.Rooms;

public sealed class ep2_interlude : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Backlight(960, 400, 900, .4f);
        ChapterCard("ChapterCard", Ep2Cards.Chapter()).NotSaved().Hidden();
        Runs(new ep2_room_interlude_Component());
    }
}
