namespace Lantern.Graphs;

public sealed class ep8_attic_touch_zavavir_shade : AtticMemoryGraph
{
    public ep8_attic_touch_zavavir_shade() => OnReact(Touch);

    async Chain Touch()
    {
        CutsceneStart();
        await Think("SHADOW_INSPECT_1");
        await Think("SHADOW_INSPECT_2");
        ShowInventory(false);
        FadeColor(Color.Black);
        await FadeOut(2);
        DisableObject(Self);
        Remember();
        EnableObject("black_bg");
    }
}
