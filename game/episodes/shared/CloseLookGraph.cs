namespace Lantern.Graphs;

/// <summary>Goes through black to a picture that covers the room, and back.</summary>
public abstract class CloseLookGraph : Graph
{
    /// <summary>While the screen is black: what belongs to the picture comes with it, and goes with it.</summary>
    protected virtual void ShowWords() { }

    protected virtual void HideWords() { }

    protected async Chain LookCloser([Names(Named.Object), Names(Named.Shown)] ObjectRef picture, float fade = .5f)
    {
        await FadeOut(fade);
        EnableObject(picture);
        ShowWords();
        ShowInventory(false);
        await FadeIn(fade);
    }

    protected async Chain StandBack([Names(Named.Object), Names(Named.Hidden)] ObjectRef picture, float fade = .5f)
    {
        ShowInventory(false);
        await FadeOut(fade);
        DisableObject(picture);
        HideWords();
        ShowInventory(true);
        await FadeIn(fade);
    }

    /// <summary>A whole inspection, with one thought.</summary>
    protected async Chain Study([Names(Named.Object), Names(Named.Shown)] ObjectRef picture, [Names(Named.Thought)] string sentence)
    {
        CutsceneStart();
        await LookCloser(picture);
        await Delay(1);
        await Think(sentence);
        await EndLook(picture);
    }

    /// <summary>A whole inspection, for as long as the player likes.</summary>
    protected async Chain LookUntilTap([Names(Named.Object), Names(Named.Shown)] ObjectRef picture)
    {
        CutsceneStart();
        await LookCloser(picture);
        await WaitForClick();
        // the tap has given control back
        CutsceneStart();
        await EndLook(picture);
    }

    protected async Chain EndLook([Names(Named.Object), Names(Named.Hidden)] ObjectRef picture, float fade = .5f)
    {
        await StandBack(picture, fade);
        CutsceneEnd();
        InspectDone();
    }
}
