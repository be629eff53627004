/*
 * Sends the dragon on when the player enters the room where he waits. SpawnPoints is read by
 * position: 0 and 1 bear the names of neighbouring rooms, 2 is where he runs if the player came
 * from the alley.
 */
namespace Lantern.Graphs;

/// <summary>The dragon runs away from the side by which the player came; from the alley's side he escapes for good.</summary>
[Unplaced("Every room of the chase has an area that sends him on.", Room = typeof(Rooms.ep7_graveyard))]
public sealed class ep7_dragon_flee : Graph
{
    public async Chain In(IReadOnlyList<SceneObject> SpawnPoints)
    {
        if (!FlagBoolCheck("DRAGON_EVENTS") || !FlagStringCheck("DRAGON_LOCATION", CurrentRoom))
            return;
        if (PreviousRoomIs(SpawnPoints[0].Name) || PreviousRoomIs(SpawnPoints[1].Name))
        {
            // The side the player did not come from: arriving by point 0 picks point 1.
            var away = SpawnPoints[PreviousRoomIs(SpawnPoints[0].Name) ? 1 : 0];
            await Delay(1);
            _ = RunTo(away);
            // RunTo is not awaited, so the new location is stored while he still runs.
            FlagStringSet("DRAGON_LOCATION", away.Name);
        }
        else if (PreviousRoomIs("ep7_alley"))
        {
            _ = RunTo(SpawnPoints[2]);
            FlagStringSet("DRAGON_LOCATION", "PLAYROOM");
            FlagBoolSet("DRAGON_EVENTS", false);
        }
    }

    async Chain RunTo(SceneObject place)
    {
        await MoveCharacter("dragon", place);
        DestroyCharacter("dragon");
    }
}
