namespace Lantern.Rooms;

/// <summary>A start screen for a build that holds this episode alone. Nothing leads here.</summary>
public sealed class ep7_start : StartScreenRoom
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 700, 900);
        Text(960, 300, 46, "FT_PLEASEWAIT").NotSaved();
        Offer(660, 640, "INT_NEWGAME", new ep7_start_NewGameButton_Component());
        Offer(1260, 640, "INT_CONTINUE", new ep7_start_ContinueButton_Component());
        Runs(new ep7_start_Component());
    }
}
