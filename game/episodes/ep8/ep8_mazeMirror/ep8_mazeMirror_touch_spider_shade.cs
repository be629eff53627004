namespace Lantern.Graphs;

public sealed class ep8_mazeMirror_touch_spider_shade : Graph
{
    public ep8_mazeMirror_touch_spider_shade() => OnInspect(Touch);

    async Chain Touch()
    {
        FadeColor(Color.White);
        CutsceneStart();
        await Think("DESC_SPIDER_SHADOW");
        DisableObject(Self);
        LoadRoom("ep8_f2Ending", true);
    }
}
