namespace Lantern.Graphs;

/// <summary>One of the three things that Vezir has left. After the third they know where to go.</summary>
public sealed class ep6_vezirHideout_clues_react : Graph
{
    [Names(Named.Conversation, Needed = true)]
    public string Dialog = "";
    public bool Crouch;
    public required SceneObject LookAt_Zorozazo;

    public ep6_vezirHideout_clues_react() => OnInspect(Discuss);

    async Chain Discuss()
    {
        CutsceneStart();
        if (Crouch)
        {
            await PlayCharacterAnimation("", Act_PlayCharacterAnimation.AnimationActionStates.Crouch);
            _ = SetAnimatorState("GFX_HUT_TRAPDOOR", "Lifted");
        }
        CharacterLookAt("Rizadavu", Player);
        DisableAllChildren(Self.Parent);
        await PlayDialog(Dialog);
        if (Crouch)
        {
            _ = SetAnimatorState("GFX_HUT_TRAPDOOR", "Lowered");
            await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        }
        if (AllFlags("HIDEOUT_CLUE_1_WATCHED", "HIDEOUT_CLUE_2_WATCHED", "HIDEOUT_CLUE_3_WATCHED"))
        {
            await SetOut();
            return;
        }
        CutsceneEnd();
        InspectDone();
    }

    async Chain SetOut()
    {
        await Delay(1);
        CharacterLookAt("Zizuvuraz", LookAt_Zorozazo);
        await PlayDialog("ep6_vezir_hideout_final_words");
        await FadeOut(2);
        LoadRoom("ep6_train", fadeOut: false);
    }
}
