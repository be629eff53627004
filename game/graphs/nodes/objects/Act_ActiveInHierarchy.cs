namespace Lantern.Graphs;

/// <summary>Switches an object off whole, with its graphs and all below it. It keeps to the first object it was given.</summary>
[Palette("_QEV/Utils", "Set Active")]
public sealed class Act_ActiveInHierarchy : GraphLogic
{
    SceneObject? kept;

    public bool Out => true;

    public void Enable(SceneObject? Object) => Switch(Object, true);

    public void Disable(SceneObject? Object) => Switch(Object, false);

    void Switch(SceneObject? given, bool on)
    {
        kept = kept.OrNull() ?? given.OrNull();
        kept?.Active = on;
    }
}
