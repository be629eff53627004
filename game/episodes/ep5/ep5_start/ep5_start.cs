namespace Lantern.Rooms;

/// <summary>A start screen for a build that holds this episode alone. Nothing leads here.</summary>
public sealed class ep5_start : RoomScene
{
    protected override bool IsMenu => true;

    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(960, 420, 1100);
        Text(960, 400, 46, "FT_PLEASEWAIT").NotSaved();
        Button(560, "INT_NEWGAME", new ep5_start_NewGameButton_Component());
        Button(700, "INT_CONTINUE", new ep5_start_ContinueButton_Component());
        Runs(new ep5_start_Component());
    }

    void Button(float y, string name, GraphComponent graph) =>
        Hang(960, y, Ticket(), name).Tone(0).With(new FloatingText { TextColor = UiColors.Ink, DropShadow = false }).NotSaved().Hotspot(graph).WithoutWalking();
}
