namespace Lantern.Graphs;

/// <summary>He reads the map of sounds again.</summary>
public sealed class ep3_soundmap_inspect : Graph
{
    public ep3_soundmap_inspect() => OnInvInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ShowPaperUI("INV_SOUNDMAP_TEXT");
        CutsceneEnd();
        InvInspectDone();
    }
}
