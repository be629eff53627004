namespace Lantern.Graphs;

/// <summary>A shade that is looked at: two thoughts, white, and it is gone with all that belongs to it.</summary>
public abstract class ShadeTouchGraph : Graph
{
    protected ShadeTouchGraph() => OnInspect(Touch);

    protected abstract void Remember();

    async Chain Touch()
    {
        CutsceneStart();
        await Think("SHADOW_INSPECT_1");
        await Think("SHADOW_INSPECT_2");
        FadeColor(Color.White);
        await FadeOut(2);
        DisableAllChildren(Self);
        DisableObject(Self);
        CutsceneEnd();
        Remember();
    }
}
