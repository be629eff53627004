/*
 * Opens the close view ep6_radio until RADIO_PUZZLE_SOLVED is set; afterwards a single thought
 * answers and the inspection ends.
 */
namespace Lantern.Graphs;

public sealed class ep6_attic_radio_inspect : Graph
{
    public ep6_attic_radio_inspect() => OnInspect(Look);

    async Chain Look()
    {
        if (!FlagBoolCheck("RADIO_PUZZLE_SOLVED"))
        {
            LoadRoom("ep6_radio", true);
            return;
        }
        await ThinkInCutscene("RADIO_SOLVED_NO_USE");
        InspectDone();
    }
}
