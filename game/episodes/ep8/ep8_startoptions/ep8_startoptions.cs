namespace Lantern.Rooms;

/// <summary>The management's notice to patrons, before the last performance.</summary>
public sealed class ep8_startoptions : Ep8Film
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Text(960, 260, 52, "FT_HEADPHONES_ETC");
        Text(960, 480, 46, "FT_ACCESSIBILITY");
        Text(960, 550, 36, "FT_WHILEPLAYING");
        Text(960, 630, 36, "FT_F1_DYSLEXIA");
        Text(960, 690, 36, "FT_F2_CC");
        Text(960, 900, 42, "FT_CONTINUE");
        Runs(new ep8_startoptions_Component());
    }
}
