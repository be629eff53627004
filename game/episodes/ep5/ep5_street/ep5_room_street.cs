namespace Lantern.Graphs;

public sealed class ep5_room_street : Ep5RoomGraph
{
    [Names(Named.Sound)]
    public string AmbientSound = "AMB_ENTRANCE";
    public float CrossfadeDuration = .5f;

    protected override async Chain Start()
    {
        PlaySound(AmbientSound, loop: true);
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(CrossfadeDuration, AmbientSound);
}
