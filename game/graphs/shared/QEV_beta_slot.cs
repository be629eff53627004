namespace Lantern.Graphs;

/// <summary>Asks the player what he thinks of the game.</summary>
public sealed class QEV_beta_slot : Graph
{
    public int BetaSlotIndex;
    public bool DoLookAt;

    public QEV_beta_slot() => OnInspect(Ask);

    async Chain Ask()
    {
        CutsceneStart();
        if (DoLookAt)
            LookAtObject(Self);
        await BetaSlot(BetaSlotIndex);
        CutsceneEnd();
        InspectDone();
    }
}
