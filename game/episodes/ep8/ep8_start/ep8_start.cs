namespace Lantern.Rooms;

/// <summary>A start screen for a build that holds this episode alone. Nothing leads here.</summary>
public sealed class ep8_start : StartScreenRoom
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Backlight(960, 420, 1100);
        Text(960, 400, 46, "FT_PLEASEWAIT").NotSaved();
        Offer(960, 560, "INT_NEWGAME", new ep8_start_NewGameButton_Component());
        Runs(new ep8_start_Component { FT_CONTINUE = Offer(960, 700, "INT_CONTINUE", new ep8_start_ContinueButton_Component()) });
    }
}
