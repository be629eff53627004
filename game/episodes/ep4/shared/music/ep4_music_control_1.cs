namespace Lantern.Graphs;

/// <summary>The music of the house until he has met its master. It switches itself on the first time.</summary>
public sealed class ep4_music_control_1 : Ep4Control
{
    public override void In()
    {
        var isFirst = Once("set_gameplay1");
        PassOn();
        if (isFirst)
            FlagBoolSet("PL_GAMEPLAY_1", true);
        if (FlagBoolCheck("PL_GAMEPLAY_1"))
            _ = PlayWithRests("MUSIC_SONG3", 61);
    }
}
