namespace Lantern.Rooms;

/// <summary>A start screen for a build that holds this episode alone. Nothing leads here.</summary>
public sealed class ep5_start : StartScreenRoom
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(960, 420, 1100);
        Text(960, 400, 46, "FT_PLEASEWAIT").NotSaved();
        Offer(960, 560, "INT_NEWGAME", new ep5_start_NewGameButton_Component());
        Offer(960, 700, "INT_CONTINUE", new ep5_start_ContinueButton_Component());
        Runs(new ep5_start_Component());
    }
}
