namespace Lantern.Graphs;

/// <summary>He takes the nail puller, if the undertaker is looking the other way.</summary>
public sealed class ep2_frontYard_toolbox_react : Graph
{
    public required SceneObject FT_UNDERTAKER_PROHIBITION;

    public ep2_frontYard_toolbox_react() => OnReact(Reach);

    async Chain Reach()
    {
        CutsceneStart();
        if (FlagBoolCheck("FRANK_LOOKING_AWAY"))
            await Take();
        else
            await ShowFloatingText(FT_UNDERTAKER_PROHIBITION, "FRANK_PROHIBITION", 2);
        CutsceneEnd();
        ReactDone();
    }

    async Chain Take()
    {
        await PlayCharacterAnimation("Varaza", Crouch);
        await Delay(.5f);
        DisableObject("toolbox_Scene");
        EnableObject("toolbox_Scene_empty");
        InventoryAddItem("INV_NAILTOOL");
        // or he could still ask for the loan of it
        FlagBoolSet("FRANK_HAS_NAILTOOL_1", false);
        await PlayCharacterAnimation("Varaza", RiseUp);
        DisableObject("INT_TOOLBOX_1");
        EnableObject("INT_TOOLBOX_2");
    }
}
