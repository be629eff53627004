namespace Lantern.Graphs;

/// <summary>With the compass in his pocket he need only step before the right stone.</summary>
public sealed class ep6_graveyard_trg_tomb : Ep6BurialGraph
{
    public ep6_graveyard_trg_tomb() => OnTriggerOnce(Notice, when: () => InventoryHasObject("INV_COMPASS"));

    protected override Chain Linger(float seconds) => Delay(seconds);

    async Chain Notice()
    {
        CutsceneStart();
        AbortMovement();
        await Think("BURIAL_COMPASS");
        await MoveCharacter("", FindObject("RP_BURIAL"));
        await Unearth();
    }
}
