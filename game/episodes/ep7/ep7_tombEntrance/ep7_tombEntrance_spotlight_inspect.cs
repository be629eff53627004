/*
 * Leads from the lit rock to ep7_wall, with a thought before it the first time. The
 * RUINEDCHAPEL_DISCOVERED event changes the background to passage_discovered, but only if the flag
 * of the same name is set.
 */
namespace Lantern.Graphs;

/// <summary>The lit spot leads to the close-up of the wall.</summary>
public sealed class ep7_tombEntrance_spotlight_inspect : Graph
{
    public ep7_tombEntrance_spotlight_inspect()
    {
        OnInspect(StepCloser);
        OnCustomEvent("RUINEDCHAPEL_DISCOVERED", ShowPassage);
    }

    async Chain StepCloser()
    {
        CutsceneStart();
        if (Once("DOOR_DISCOVERED_FIRST_TIME"))
            await Think("RUINEDCHAPEL_DISCOVERED_LIT_BY_SPOTLIGHT");
        LoadRoom("ep7_wall", fadeOut: true);
    }

    async Chain ShowPassage()
    {
        if (FlagBoolCheck("RUINEDCHAPEL_DISCOVERED"))
            _ = SetState("BACKGROUND_TOMBENTRANCE", "passage_discovered");
    }
}
