namespace Lantern.Graphs;

/// <summary>He reads the map of sounds again.</summary>
public sealed class ep3_soundmap_inspect : SoundMapGraph
{
    public ep3_soundmap_inspect() => OnInvInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ReadTheMap();
        CutsceneEnd();
        InvInspectDone();
    }
}
