/*
 * Gives the thought SWITCH_DESC, then passes on to LeverGraph's GoOnByHand.
 */
namespace Lantern.Graphs;

public sealed class ep6_closedRoom_switch_to : LeverGraph
{
    public ep6_closedRoom_switch_to() => OnInspect(Look);

    async Chain Look()
    {
        await ThinkInCutscene("SWITCH_DESC");
        GoOnByHand();
    }
}
