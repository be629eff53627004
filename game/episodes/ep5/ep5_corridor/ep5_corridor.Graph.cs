namespace Lantern.Graphs;

public sealed class ep5_corridor : Ep5RoomGraph
{
    public float CrossfadeDuration = .5f;

    protected override Chain BringIn() => BringInWithLamp();

    protected override async Chain Start()
    {
        PlaySound("AMB_CORRIDOR", loop: true);
        PlaySong("DARKNESS_1", false);
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(CrossfadeDuration, "AMB_CORRIDOR");
}
