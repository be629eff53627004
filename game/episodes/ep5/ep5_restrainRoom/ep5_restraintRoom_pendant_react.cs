namespace Lantern.Graphs;

public sealed class ep5_restraintRoom_pendant_react : Graph
{
    public ep5_restraintRoom_pendant_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing, Orientation.UpLeft);
        await Delay(0.2f);
        DisableObject("SCN_PENDANT");
        InventoryAddItem("INV_PENDANT");
        await PlayCharacterAnimation("", OpenTheDoorPong, Orientation.UpLeft, backToIdle: true);
        await Delay(0.2f);
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }
}
