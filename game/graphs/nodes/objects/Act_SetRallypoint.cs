namespace Lantern.Graphs;

/// <summary>Where the player walks to before he uses something.</summary>
[Palette("_QEV/Dialog", "SCN0 Set Rally Point")]
public sealed class Act_SetRallypoint : GraphLogic
{
    public bool Out => true;

    public void In(string ObjectName, SceneObject? Object, SceneObject? RallyPoint)
    {
        if (RallyPoint.OrNull() == null)
            GraphDebug.Error("Set Rally Point: Rally point not specified!");
        else if (Lookup.Item(Object, ObjectName) is not { } found)
            GraphDebug.Error("Set Rally Point: Not found!");
        else if (found.Get<IndexableItem>() is { } item)
            Set(item, RallyPoint!);
    }

    static void Set(IndexableItem item, SceneObject point)
    {
        item.Door?.RallyPoint = point;
        item.InteractiveObject?.RallyPoint = point;
        item.DialogActor?.RallyPoint = point;
    }
}
