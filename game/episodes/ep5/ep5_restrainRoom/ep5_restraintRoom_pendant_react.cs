namespace Lantern.Graphs;

public sealed class ep5_restraintRoom_pendant_react : Graph
{
    public ep5_restraintRoom_pendant_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, Orientation.UpLeft);
        await Delay(0.2f);
        InventoryAddItem("INV_PENDANT");
        await PlayCharacterAnimation("", PickPong, Orientation.UpLeft, backToIdle: true);
        await Delay(0.2f);
        DisableObject(Self);
        DisableObject("SCN_PENDANT");
        CutsceneEnd();
        ReactDone();
    }
}
