/*
 * Swaps a covering picture in or out only while the screen is black, so the change is not seen.
 * LookCloser and StandBack are a pair and take the same picture. Study runs both around one
 * thought, inside a cutscene, and reports InspectDone last.
 */
namespace Lantern.Graphs;

/// <summary>Goes through black to a picture that covers the room, and back.</summary>
public abstract class Ep6CloseLookGraph : Graph
{
    protected async Chain LookCloser([Names(Named.Object), Names(Named.Shown)] ObjectRef picture, float fade = .5f)
    {
        await FadeOut(fade);
        ShowInventory(false);
        EnableObject(picture);
        await FadeIn(fade);
    }

    protected async Chain StandBack([Names(Named.Object), Names(Named.Hidden)] ObjectRef picture, float fade = .5f)
    {
        ShowInventory(false);
        await FadeOut(fade);
        // Picture and inventory both change before the fade in, so the room reappears complete.
        DisableObject(picture);
        ShowInventory(true);
        await FadeIn(fade);
    }

    /// <summary>A whole inspection.</summary>
    protected async Chain Study([Names(Named.Object), Names(Named.Shown)] ObjectRef picture, [Names(Named.Thought)] string sentence)
    {
        CutsceneStart();
        await LookCloser(picture);
        await Delay(1);
        await Think(sentence);
        await StandBack(picture);
        CutsceneEnd();
        InspectDone();
    }
}
