namespace Lantern.Graphs;

/// <summary>Crows that tick every few seconds for as long as they are asked to; Out tells that a wait has ended.</summary>
[Unplaced("No room has crows that tick this often.", Room = typeof(Rooms.ep1_storageRoom))]
public sealed class ep1_crowsTickingHighFq : Graph
{
    public event GraphEventHandler? Out;

    bool enabled;

    public async Chain In(bool Enable)
    {
        enabled = Enable;
        if (!enabled)
        {
            Raise(Out);
            return;
        }
        PlaySound("FX_CROW_TICTIC");
        if (RandomBool())
            await Delay(4);
        else
            await Delay(6);
        _ = In(enabled);
        Raise(Out);
    }
}
