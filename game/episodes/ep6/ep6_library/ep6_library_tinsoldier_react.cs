namespace Lantern.Graphs;

public sealed class ep6_library_tinsoldier_react : Graph
{
    public SceneObject? LookAt;
    public SceneObject? Soldier_Img;

    public ep6_library_tinsoldier_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing);
        await Delay(.3f);
        LookAtObject(LookAt);
        _ = FullImageShow(Soldier_Img);
        await Delay(1);
        DisableObject("GFX_SOLDIER");
        DisableObject(Self);
        await Think("TINSOLDIER_REACT");
        await Delay(.3f);
        _ = FullImageHide();
        InventoryAddItem("INV_TINSOLDIER");
        FlagBoolSet("TIN_SOLDIER_FOUND", true);
        await PlayCharacterAnimation("", OpenTheDoorPong, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
