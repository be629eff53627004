namespace Lantern.Graphs;

/// <summary>The first cloth, which lies over the seventh cage.</summary>
public sealed class ep6_birdsRoom_jaibird9_react : Graph
{
    public SceneObject? LookAt;

    public ep6_birdsRoom_jaibird9_react() => OnReact(Uncover);

    async Chain Uncover()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        _ = PlayCharacterCustomAnimation("", "ReachesUp");
        await Delay(.2f);
        await SetState("GFX_JAILBIRD7", "Uncovered");
        DisableObject(Self);
        InventoryAddItem("INV_CLOTH");
        EnableObject("INT_JAILBIRD7");
        await PlayCharacterCustomAnimation("", "LowersHand");
        await Delay(.3f);
        CutsceneEnd();
        ReactDone();
    }
}
