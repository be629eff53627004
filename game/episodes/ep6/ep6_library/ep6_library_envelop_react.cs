namespace Lantern.Graphs;

public sealed class ep6_library_envelop_react : Graph
{
    public SceneObject? LookAt;
    public SceneObject? Image;

    public ep6_library_envelop_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think("GLOBE_REACT");
        await PlayCharacterAnimation("", PickPing);
        await Delay(.25f);
        DisableObject(Self);
        _ = FullImageShow(Image);
        await Delay(1);
        await Think("PLH_ENVELOP");
        InventoryAddItem("INV_ENVELOP");
        _ = FullImageHide();
        EnableObject("INT_GLOBE2");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
