namespace Lantern.Graphs;

/// <summary>Changes the colour that a room gives to somebody. A name wins over the object.</summary>
[Palette("_QEV/Scene/ep7", "SCN0 Set Character Tint Color")]
public sealed class Act_SetCharacterTintColor : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, string objectName, Color color)
    {
        var target = objectName == "" ? obj.OrNull() : Lookup.Indexed(objectName)?.Object;
        if (target == null)
            GraphDebug.Error("Object not specified!");
        else if (target.Get<CharacterTint>() is not { } tint)
            GraphDebug.Error("No CharacterTint component in this object!");
        else
        {
            tint.Tint = color;
            tint.Refresh();
        }
    }
}
