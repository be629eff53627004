namespace Lantern.Graphs;

/// <summary>His remark first, then the close look until a tap.</summary>
[Unplaced("The statue carries its twin.", Room = typeof(Rooms.ep6_garden))]
public sealed class ep6_center_statue_inspect : LeverRemarkGraph
{
    public ep6_center_statue_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        LookAtObject(Self);
        await Remark();
        await ChangeSpriteRendererColor("STATUE_CLOSE_LOOK", Color.White, .3f);
        await Delay(1);
        await WaitForClick();
        CutsceneStart();
        ShowInventory(true);
        await ChangeSpriteRendererColor("STATUE_CLOSE_LOOK", Color.White with { A = 0 }, .3f);
        CutsceneEnd();
        InspectDone();
    }
}
