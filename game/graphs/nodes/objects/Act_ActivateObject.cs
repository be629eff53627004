namespace Lantern.Graphs;

/// <summary>Whether the interface cursor notices a control.</summary>
[Palette("_QEV/Scene", "SCN0 Activate Child Object")]
public sealed class Act_ActivateObject : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, bool activated) => obj.OrNull()?.GetBelow<MouseCursorBehavior>()?.Enabled = activated;
}
