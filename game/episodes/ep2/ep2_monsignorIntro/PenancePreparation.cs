namespace Lantern.Graphs;

/// <summary>One of the two things that the penance needs, in either order: each earns the next prayer, the second opens the shrine.</summary>
public abstract class PenancePreparation : Graph
{
    public required SceneObject LOOK_AT_;

    protected PenancePreparation() => OnReact(Prepare);

    /// <summary>What is seen of it before the dark.</summary>
    protected abstract Chain InTheLight();

    /// <summary>What is done while the screen is black.</summary>
    protected abstract Chain InTheDark();

    async Chain Prepare()
    {
        CharacterLookAt("", LOOK_AT_);
        CutsceneStart();
        await InTheLight();
        await FadeOut(0.3f);
        _ = PlayCharacterAnimation("", Idle);
        await InTheDark();
        await Pray();
        await FadeIn(0.3f);
        CutsceneEnd();
        ReactDone();
    }

    async Chain Pray()
    {
        var isSecond = FlagNumberCheck("INTRO_PRAYER_EP2", 2).EqualTo;
        await ShowTitleUI(isSecond ? "INTRO_PRAYER_3" : "INTRO_PRAYER_2");
        FlagNumberSet("INTRO_PRAYER_EP2", isSecond ? 3 : 2);
        if (isSecond)
        {
            DisableObject("INT_UNREADY_SHRINE");
            EnableObject("INT_SHRINE");
        }
    }
}
