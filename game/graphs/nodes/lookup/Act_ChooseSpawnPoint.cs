/*
 * Picks the point where the player enters a room by comparing point names with a text.
 * Act_CustomSpawnPoints shares Choose, and passes the previous room with its own text added.
 */
namespace Lantern.Graphs;

/// <summary>The entry named like the room that the player comes from, else the first.</summary>
[Palette("_QEV/Scene", "SPW0 Choose Spawn Point")]
public sealed class Act_ChooseSpawnPoint : GraphLogic
{
    public bool Out => true;

    public void In(IReadOnlyList<SceneObject>? spawnPoints, out SceneObject? spawnPoint) => spawnPoint = Choose(spawnPoints, GameManager.Instance.PreviousRoom);

    /// <summary>
    /// A missing or empty list gives null, so callers must allow for no point at all.
    /// </summary>
    internal static SceneObject? Choose(IReadOnlyList<SceneObject>? points, string from)
    {
        if (points is not { Count: > 0 })
        {
            GraphDebug.Warning("Something went wrong: it seems spawn point array have lenght equal to 0 or is null");
            return null;
        }
        // NONE is never looked for, even if a point has that name. Among points of the same name
        // the first wins.
        if (from != "NONE" && points.FirstOrDefault(point => point.Name == from) is { } named)
            return named;
        GraphDebug.Warning("No spawnpoints matches with the previous rooms!! The first spawn point in the list will be chosen");
        return points[0];
    }
}
