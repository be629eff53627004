namespace Lantern.Graphs;

/// <summary>He steps up to the cuckoo clock, with a word if nobody lives in it.</summary>
public sealed class ep4_summerRoom_clock_inspect : Graph
{
    public ep4_summerRoom_clock_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        if (!FlagBoolCheck("CUCKOO_PUT"))
            await Think("CUCKOO_CLOCK_DESC");
        else if (FlagBoolCheck("CUCKOO_LAUNCHED"))
            await Think("CLOCK_EMPTY");
        LoadRoom("ep4_cuckooClock", fadeOut: true);
    }
}
