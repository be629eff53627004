namespace Lantern.Graphs;

/// <summary>The files name a house in the city, and the map shows its street.</summary>
public sealed class ep5_archive_documents : Graph
{
    public ep5_archive_documents() => OnInspect(() => GetState("DOOR_MAP_STREET") == "Visible" ? Glance() : Read());

    async Chain Glance()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await Think("SCN_DOCUMENT_AFTER");
        await PlayCharacterAnimation("", PickPong);
        CutsceneEnd();
        InspectDone();
    }

    async Chain Read()
    {
        CutsceneStart();
        await Think("DOCUMENTS1_INSPECT");
        await PlayCharacterAnimation("", PickPing);
        await Delay(1);
        await Think("DOCUMENTS1_REACT");
        await Think("SCN_DOCUMENT_INSPECT");
        await PlayCharacterAnimation("", PickPong);
        await Think("SCN_DOCUMENT_THINK_PRE_MAP");
        FlagStringSet("MAP_RETURN_TO_ROOM", "ep5_archive");
        LoadRoom("ep5_map", fadeOut: true);
    }
}
