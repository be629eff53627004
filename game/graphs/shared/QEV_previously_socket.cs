namespace Lantern.Graphs;

/// <summary>One page of what happened before: a picture and a sentence, until the player taps.</summary>
public sealed class QEV_previously_socket : Graph
{
    const float Fade = .5f;

    public event GraphEventHandler? Out;

    /// <summary>A page without a picture shows nothing and never ends.</summary>
    public async Chain In(
        [Names(Named.Here)] string TextboxName,
        bool ShowFullImage,
        SceneObject? FullImageToShow,
        [Names(Named.Title)] string Sentence,
        bool FullImageHide
    )
    {
        if (!ShowFullImage)
            await Chain.Never;
        var picture = FullImageToShow.OrNull()?.Name ?? "";
        _ = ChangeSpriteRendererColor(picture, Color.White, Fade);
        await ShowTextLabel(TextboxName, Sentence, fadeTime: Fade);
        await WaitForClickUI();
        _ = HideTextLabel(TextboxName, Fade);
        if (FullImageHide && picture != "")
            await ChangeSpriteRendererColor(picture, Color.White with { A = 0 }, Fade);
        Raise(Out);
    }
}
