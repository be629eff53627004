namespace Lantern.Graphs;

public sealed class ap8_basement_cat_react : Graph
{
    public ap8_basement_cat_react() => OnInspect(GoClose);

    async Chain GoClose()
    {
        CutsceneEnd();
        CharacterLookAt("", "INT_DEAD_CAT");
        if (Once("CAT_INSPECT_FIRST_TIME"))
            await Think("CAT_INSPECT");
        CutsceneStart();
        LoadRoom("ep8_cat", true);
    }
}
