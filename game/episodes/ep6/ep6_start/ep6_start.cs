namespace Lantern.Rooms;

/// <summary>The episode's own title screen, with two tickets under a ship. Nothing leads here.</summary>
public sealed class ep6_start : StartScreenRoom
{
    protected override void Build()
    {
        Mood = Moods.Afterglow;
        Backlight(960, 300, 1200);
        Paste(960, 520, Ship(), .05f, .6f);
        Text(960, 740, 46, "FT_PLEASEWAIT").NotSaved();
        Offer(700, 740, "INT_NEWGAME", new ep6_start_NewGameButton_Component());
        Offer(1220, 740, "INT_CONTINUE", new ep6_start_ContinueButton_Component());
        Runs(new ep6_start_Component());
    }
}
