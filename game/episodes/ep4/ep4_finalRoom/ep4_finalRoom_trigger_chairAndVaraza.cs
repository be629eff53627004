namespace Lantern.Graphs;

/// <summary>Chair and sitter step back for whoever stands before them.</summary>
public sealed class ep4_finalRoom_trigger_chairAndVaraza : Graph
{
    public ep4_finalRoom_trigger_chairAndVaraza() => OnTrigger(StepBack, ComeForward);

    async Chain StepBack(SceneObject other)
    {
        DisableObjects("chair_foreground", "varaza-chair-IDLE_foreground");
        EnableObjects("chair", "varaza-chair-IDLE");
    }

    async Chain ComeForward(SceneObject other)
    {
        EnableObjects("chair_foreground", "varaza-chair-IDLE_foreground");
        DisableObjects("chair", "varaza-chair-IDLE");
    }
}
