namespace Lantern.Graphs;

/// <summary>Looks whether the altars are right now.</summary>
[Palette("_QEV/Scene/ep7", "SCN0 Update Altar Puzzle")]
public sealed class Act_UpdateAltarPuzzle : AltarNode
{
    public void In(SceneObject? obj, string objectName)
    {
        var found = ObjectOf(obj, objectName);
        if (found == null)
            GraphDebug.Error("No object given");
        else if (found.Get<AltarPuzzle>() is { } puzzle)
            puzzle.UpdateAltarsPuzzle();
        else
            GraphDebug.Error("No altar puzzle component in the given object!");
    }
}
