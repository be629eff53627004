namespace Lantern.Graphs;

/// <summary>The music of the house once Rirevezer's own has run out.</summary>
public sealed class ep4_music_control_2 : Ep4Control
{
    public override void In()
    {
        if (!WasSetThenPassOn("PL_GAMEPLAY_2"))
            return;
        FlagBoolSet("PL_GAMEPLAY_1", false);
        _ = PlayWithRests("MUSIC_SONG4", 151);
    }
}
