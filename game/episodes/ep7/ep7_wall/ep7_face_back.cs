/*
 * Undoes what FaceGraph's Open has done, so that the face can be inspected again.
 */
namespace Lantern.Graphs;

/// <summary>He steps back from the face.</summary>
public sealed class ep7_face_back : Graph
{
    public ep7_face_back() => OnReact(Close);

    async Chain Close()
    {
        CutsceneStart();
        // These two are not children of FACE, so DisableAllChildren below would not reach them.
        DisableObjects("INT_MOUTH_PAID", "GFX_COIN_IN_MOUTH");
        await ChangeSpriteRendererColor("FACE", Color.White with { A = 0 }, 0.3f);
        DisableAllChildren("FACE");
        EnableObject("INT_FACE");
        ShowInventory(false);
        CutsceneEnd();
        ReactDone();
    }
}
