namespace Lantern.Graphs;

/// <summary>He looks at the map of sounds, and reads what is on its back.</summary>
public abstract class SoundMapGraph : Graph
{
    protected async Chain ReadTheMap()
    {
        HoldUp("SoundMap");
        await Think("INV_SOUNDMAP_DESC");
        await PutAway("SoundMap");
        await ShowPaperUI("INV_SOUNDMAP_TEXT");
    }
}
