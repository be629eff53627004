namespace Lantern.Graphs;

/// <summary>He touches her shoulder.</summary>
public sealed class ep5_hiddenEntrance_react_prayer : Graph
{
    public required SceneObject CameraBounds;
    public required SceneObject SCN_PRAYER;
    public AudioClip? SFX_RAT;

    public ep5_hiddenEntrance_react_prayer() => OnReact(Touch);

    async Chain Touch()
    {
        CutsceneStart();
        var reach = PlayCharacterAnimation("", PickPing);
        _ = DrawBack();
        await reach;
        await Nested<ep5_chapel_cts_rat>().In(CameraBounds, SFX_RAT, SCN_PRAYER);
        DisableObjects("INT_PRAYER_2", "DLG_PRAYER");
        EnableObject("INT_PRAYER_3");
        ReactDone();
    }

    async Chain DrawBack()
    {
        await Delay(1);
        _ = PlayCharacterAnimation("", PickPong, backToIdle: true);
    }
}
