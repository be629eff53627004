using System.Diagnostics;

namespace Lantern.Rooms;

static class PlanLine
{
    /// <summary>File and line of the innermost running method of the room's own class or of a base that plans share. None outside its plan.</summary>
    public static string? Of(RoomScene room)
    {
        var frame = new StackTrace(fNeedFileInfo: true).GetFrames().FirstOrDefault(frame => IsOfPlan(frame.GetMethod()?.DeclaringType, room));
        return frame?.GetFileName() is { } file ? $"{Path.GetFileName(file)}:{frame.GetFileLineNumber()}" : null;
    }

    /// <summary>Lambdas lie in nested classes.</summary>
    static bool IsOfPlan(Type? type, RoomScene room) =>
        type != null && (type.IsSubclassOf(typeof(RoomScene)) && type.IsInstanceOfType(room) || IsOfPlan(type.DeclaringType, room));
}
