namespace Lantern.Graphs;

/// <summary>The portrait says more once it has been cleaned.</summary>
public sealed class ep1_storageRoom_inspect_zavavir_portrait : Graph
{
    public ep1_storageRoom_inspect_zavavir_portrait() => OnInspect(Look);

    async Chain Look()
    {
        if (FlagBoolCheck("LYNX_PICTURE_REVEALED"))
            await ThinkInCutscene("ZAVAVIR_PORTRAIT_SAY");
        else
            await ThinkInCutscene("ZAVAVIR_PORTRAIT_DESC");
        InspectDone();
    }
}
