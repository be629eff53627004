namespace Lantern.Rooms;

/// <summary>A start screen for a build that holds this episode alone. Nothing leads here.</summary>
public sealed class ep7_start : RoomScene
{
    protected override bool IsMenu => true;

    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 700, 900);
        Text(960, 300, 46, "FT_PLEASEWAIT").NotSaved();
        Button(660, "INT_NEWGAME", new ep7_start_NewGameButton_Component());
        Button(1260, "INT_CONTINUE", new ep7_start_ContinueButton_Component());
        Runs(new ep7_start_Component());
    }

    void Button(float x, string name, GraphComponent graph) =>
        Hang(x, 640, Ticket(), name).Tone(0).With(new FloatingText { TextColor = UiColors.Ink, DropShadow = false }).NotSaved().Hotspot(graph).WithoutWalking();
}
