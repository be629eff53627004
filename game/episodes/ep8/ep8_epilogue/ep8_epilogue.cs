namespace Lantern.Rooms;

/// <summary>Two words in the dark, and a whisper under them.</summary>
public sealed class ep8_epilogue : LastRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Text(960, 420, 96, "FT_EPILOGUE_TEXT").NotSaved();
        ScreenText("whisper", 960, 760, 1300, 260, 40).NotSaved();
        Runs(new ep8_room_epilogue_Component());
    }
}
