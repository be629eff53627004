/*
 * Sends the player to ep6_silhouettes while the puzzle is unsolved; once it is solved he has a
 * thought instead, and InspectDone ends the look.
 */
namespace Lantern.Graphs;

public sealed class ep6_closedRoom_silhouettes2 : Graph
{
    public ep6_closedRoom_silhouettes2() => OnInspect(Look);

    async Chain Look()
    {
        if (FlagBoolCheck("SILHOUETTES_SOLVED"))
        {
            await ThinkInCutscene("SWITCH_DESC");
            InspectDone();
            return;
        }
        await ThinkInCutscene("SILHOUETTES_INSPECT");
        LoadRoom("ep6_silhouettes", true);
    }
}
