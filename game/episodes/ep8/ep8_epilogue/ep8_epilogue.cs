namespace Lantern.Rooms;

/// <summary>An empty chair in the last of the light; out of the apron on its back the left-out pages rise over two words.</summary>
public sealed class ep8_epilogue : LastRoom
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Glare = .2f;
        Haze = 0;
        Heavens(300, 900, .02f, .2f, stars: 120);
        Mass(.1f, "-9,900 1930,900 1930,1090 -9,1090", low: .02f);
        Ray("40,-9 150,-9 470,930 90,930", .6f, .5f);
        Paste(280, 930, new Cut().Oval(0, 0, 192, 30), .62f);
        Paste(290, 934, Ep8Finale.ChairWithApron(), .03f, 1.2f);
        Paste(300, 620, Ep8Finale.LastPages(17), .3f);
        Text(1040, 420, 96, "FT_EPILOGUE_TEXT").NotSaved();
        ScreenText("whisper", 1040, 760, 1100, 260, 40).NotSaved();
        Runs(new ep8_room_epilogue_Component());
    }
}
