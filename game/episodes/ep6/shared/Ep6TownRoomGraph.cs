namespace Lantern.Graphs;

/// <summary>A place out of doors or in the town, whose sound stays behind when he leaves.</summary>
public abstract class Ep6TownRoomGraph : Season2RoomGraph
{
    readonly string ambience;

    protected Ep6TownRoomGraph([Names(Named.Sound)] string ambience) => this.ambience = ambience;

    protected override async Chain Start()
    {
        PlayAmbience();
        RoomStartDone();
        Nested<nomusic_zone>().In();
    }

    protected override Chain Exit() => ExitStopping(.5f, ambience);

    protected void PlayAmbience() => PlaySound(ambience, loop: true);
}
