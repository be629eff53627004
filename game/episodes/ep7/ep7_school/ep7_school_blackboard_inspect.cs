namespace Lantern.Graphs;

public sealed class ep7_school_blackboard_inspect : Graph
{
    public required SceneObject BB;
    public required SceneObject FT_BB;

    public ep7_school_blackboard_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        _ = ShowFloatingText(FT_BB, FlagBoolCheck("TEACHER_GONE") ? "DECO_BLACKBOARD_AFTER" : "DECO_BLACKBOARD");
        await SetAnimatorState(BB, "Appear");
        ShowInventory(false);
        await WaitForClick();
        HideFloatingText(FT_BB);
        ShowInventory(true);
        CutsceneStart();
        await SetAnimatorState(BB, "Dissappear");
        CutsceneEnd();
        InspectDone();
    }
}
