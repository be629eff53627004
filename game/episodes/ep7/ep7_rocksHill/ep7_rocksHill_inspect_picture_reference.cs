namespace Lantern.Graphs;

/// <summary>Wren explains a place of her drawing.</summary>
public sealed class ep7_rocksHill_inspect_picture_reference : Graph
{
    [Names(Named.Conversation)]
    public string ArtistDialog = "ep7_picture_burntHouse";

    public ep7_rocksHill_inspect_picture_reference() => OnInspect(Ask);

    async Chain Ask()
    {
        CutsceneStart();
        await PlayDialog(ArtistDialog);
        ShowInventory(false);
        CutsceneEnd();
        InspectDone();
    }
}
