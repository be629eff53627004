namespace Lantern.Graphs;

/// <summary>The fifth statue from close by, and his remark over it.</summary>
public sealed class ep6_garden_center_statue_inspect : LeverRemarkGraph
{
    public ep6_garden_center_statue_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        LookAtObject(Self);
        ShowInventory(false);
        await ChangeSpriteRendererColor("STATUE_CLOSE_LOOK", Color.White, .3f);
        await Delay(2);
        await Remark();
        await Delay(1);
        ShowInventory(true);
        await ChangeSpriteRendererColor("STATUE_CLOSE_LOOK", Color.White with { A = 0 }, .3f);
        CutsceneEnd();
        InspectDone();
    }
}
