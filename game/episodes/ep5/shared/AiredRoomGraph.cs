namespace Lantern.Graphs;

/// <summary>A yard or a cell that has its own air, and no music before the mask is found.</summary>
public abstract class AiredRoomGraph([Names(Named.Sound)] string ambience) : Ep5RoomGraph
{
    public float CrossfadeDuration = 0.5f;

    protected override async Chain Start()
    {
        Nested<ep5_music_exteriors>().In();
        PlaySound(ambience, loop: true);
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(CrossfadeDuration, ambience);
}
