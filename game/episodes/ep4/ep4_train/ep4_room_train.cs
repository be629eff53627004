namespace Lantern.Graphs;

/// <summary>He wakes in a compartment that jolts now and then, and talks with the man opposite.</summary>
public sealed class ep4_room_train : Graph
{
    public ep4_room_train()
    {
        OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce);
        OnCustomEvent("TRAIN_CUTSCENE", Begin);
        OnCustomEvent("TRAIN_BOUNCE", Jolt);
        OnCustomEvent("CHECK_CONVERSATION_FLAGS", CountTopics);
        OnCustomEvent("TRAIN_CUTSCENE_END", Arrive);
    }

    async Chain Start()
    {
        _ = FadeOut(0);
        ShowInventory(false);
        PlaySound("FX_TRAIN_RUMBLE", loop: true);
        SendCustomEvent("TRAIN_BOUNCE");
        SendCustomEvent("TRAIN_CUTSCENE");
        RoomStartDone();
    }

    async Chain Begin()
    {
        CutsceneStart();
        _ = SetAnimatorState("GFX_THROUGH_EYELIDS", "Flickers");
        await Delay(2);
        await FadeIn(1);
        _ = PlayDialog("ep4_train");
    }

    async Chain Jolt()
    {
        while (true)
        {
            await Delay(RandomFloat(.5f, 3));
            _ = SetAnimatorState("Background", "BackgroundBounce");
            await PlaySoundToEnd("FX_TRAIN_BOUNCE");
        }
    }

    async Chain CountTopics()
    {
        if (AllFlags("OPTION1_DONE", "OPTION2_DONE", "OPTION3_DONE"))
            FlagBoolSet("ALL_CONVERSATIONS_DONE", true);
        DialogResume();
    }

    async Chain Arrive()
    {
        ShowDialogueFrame(false);
        StopSound("FX_TRAIN_RUMBLE", 2);
        await FadeOut(1);
        await Delay(2);
        CutsceneEnd();
        LoadRoom("ep4_entrance", fadeOut: false);
    }
}
