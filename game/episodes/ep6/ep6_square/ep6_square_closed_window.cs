namespace Lantern.Graphs;

public sealed class ep6_square_closed_window : Graph
{
    public ep6_square_closed_window() => OnInspect(Look);

    async Chain Look()
    {
        await ThinkInCutscene(FlagBoolCheck("GUESTROOM_VISIT") ? "CLOSED_WINDOW_FOR_GOOD" : "CLOSED_WINDOW_FLED");
        InspectDone();
    }
}
