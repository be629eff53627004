namespace Lantern.Graphs;

public sealed class ep6_switch_inspect : LeverRemarkGraph
{
    public ep6_switch_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        if (Player != null)
            LookAtObject(Self);
        await Remark();
        CutsceneEnd();
        InspectDone();
    }
}
