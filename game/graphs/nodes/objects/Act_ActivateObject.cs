namespace Lantern.Graphs;

/// <summary>Whether the interface cursor notices a control.</summary>
public sealed class Act_ActivateObject : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, bool activated) => obj.Living()?.GetBelow<MouseCursorBehavior>()?.Enabled = activated;
}
