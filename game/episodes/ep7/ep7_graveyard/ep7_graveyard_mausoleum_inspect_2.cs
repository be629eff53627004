namespace Lantern.Graphs;

public sealed class ep7_graveyard_mausoleum_inspect_2 : Graph
{
    public ep7_graveyard_mausoleum_inspect_2() => OnInspect(LookIn);

    async Chain LookIn()
    {
        CutsceneStart();
        await ChangeSpriteRendererColor("mausoleum_inside_empty", Color.White, .5f);
        ShowInventory(false);
        await Delay(1);
        await Think("MAUSOLEUM_EMPTY");
        await ChangeSpriteRendererColor("mausoleum_inside_empty", new Color(1, 1, 1, 0), .5f);
        CutsceneEnd();
        InspectDone();
    }
}
