namespace Lantern.Graphs;

public sealed class ep8_theatreGallery_poster_React : Graph
{
    public required SceneObject Poster;
    public float DelayBtwThinkAndPoster;

    public ep8_theatreGallery_poster_React() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing);
        InventoryAddItem("INV_POSTER");
        FlagBoolSet("PLAYBILL_TAKEN", true);
        DisableObject(Self);
        DisableObjects("GFX_POSTER", "CMB_POSTER");
        _ = PlayCharacterAnimation("", OpenTheDoorPong, backToIdle: true);
        await Delay(DelayBtwThinkAndPoster);
        await FullImageShow(Poster);
        await Think("POSTER_REACT");
        await FullImageHide();
        CutsceneEnd();
        ReactDone();
    }
}
