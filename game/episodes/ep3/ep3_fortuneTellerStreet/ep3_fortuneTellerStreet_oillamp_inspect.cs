namespace Lantern.Graphs;

/// <summary>He looks at the empty lamp, and she gives it to him.</summary>
public sealed class ep3_fortuneTellerStreet_oillamp_inspect : Graph
{
    public ep3_fortuneTellerStreet_oillamp_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await Think("SCN_OILLAMP");
        await PlayDialog("ep3_fortuneTeller_lamp");
        CutsceneEnd();
        GoOnByHand();
    }
}
