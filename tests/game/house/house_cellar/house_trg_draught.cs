namespace Lantern.Graphs;

/// <summary>The first time, whatever he was about, he is stopped and backs away.</summary>
public sealed class house_trg_draught : Graph
{
    public required SceneObject Retreat;

    public house_trg_draught() => OnTrigger(enter: Shudder);

    async Chain Shudder(SceneObject who)
    {
        if (who != Player || FlagBoolCheck("DRAUGHT_FELT"))
            return;
        FlagBoolSet("DRAUGHT_FELT", true);
        CutsceneStart();
        LogicClearPendants();
        AbortMovement();
        await MoveCharacter("Guest", Retreat);
        await Think("DRAUGHT_THOUGHT");
        CutsceneEnd();
    }
}
