namespace Lantern.Graphs;

/// <summary>He looks the old man over; after that he can speak to him.</summary>
public sealed class ep2_monsignor_monsignor_praying_inspect : Graph
{
    public ep2_monsignor_monsignor_praying_inspect() => OnInspect(LookHimOver);

    async Chain LookHimOver()
    {
        await ThinkInCutscene("MONSIGNOR_OLD_1", "MONSIGNOR_OLD_2", "MONSIGNOR_OLD_3");
        DisableObject("INT_MONSIGNOR");
        EnableObject("ACT_MONTSIGNOR_1");
        InspectDone();
    }
}
