namespace Lantern.Graphs;

/// <summary>He draws a circle round himself.</summary>
public sealed class ep7_coldopen_chalk_react : Graph
{
    public required SceneObject RP_circle;

    public ep7_coldopen_chalk_react() => OnReact(Draw);

    async Chain Draw()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch, Orientation.NormalRight);
        _ = PlayCharacterCustomAnimation("", "DrawsRing");
        await Delay(1.2f);
        await FadeOut(1.5f);
        var drawn = PlaySoundToEnd("SFX_DRAWING_CIRCLE");
        _ = PlayCharacterAnimation("", Idle, backToIdle: true);
        await Delay(1);
        var read = ShowTitleUI("COLDOPEN_SENTENCE2");
        await drawn;
        await Chain.First(read, Delay(2));
        HideTitle();
        CutsceneStart();
        // its words are gone before he is seen
        await Delay(.6f);
        DisableObject("INT_CHALK");
        EnableAllChildren("CIRCLE");
        TeleportCharacter(Player, RP_circle, Orientation.NormalLeft);
        await FadeIn(1);
        CutsceneEnd();
        ReactDone();
    }
}
