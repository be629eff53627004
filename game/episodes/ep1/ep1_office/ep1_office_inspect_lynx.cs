namespace Lantern.Graphs;

/// <summary>Whoever has seen the portrait's open mouth looks at the lynx with other eyes.</summary>
public sealed class ep1_office_inspect_lynx : Graph
{
    public ep1_office_inspect_lynx() => OnInspect(Look);

    async Chain Look()
    {
        if (!FlagBoolCheck("LYNX_OPEN") && FlagBoolCheck("LYNX_PICTURE_REVEALED"))
            await ThinkInCutscene("DISSECTED_LYNX_DESC_2", "DISSECTED_LYNX_DESC_3");
        else
            await ThinkInCutscene("DISSECTED_LYNX_DESC_1");
        InspectDone();
    }
}
