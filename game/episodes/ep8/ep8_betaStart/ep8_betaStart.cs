namespace Lantern.Rooms;

/// <summary>A short way into Zavavir's house, for those who try the episode out. Nothing leads here.</summary>
public sealed class ep8_betaStart : Ep8Film
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Text(960, 130, 40, "FT_BETATITLE");
        Text(960, 220, 64, "FT_EPISODETITLE");
        Runs(new ep8_room_betaStart_Component());
    }
}
