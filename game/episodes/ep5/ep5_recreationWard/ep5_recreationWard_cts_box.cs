namespace Lantern.Graphs;

[Unplaced("Nobody finds a box, and nothing lets it fall.", Room = typeof(Rooms.ep5_recreationWard))]
public sealed class ep5_recreationWard_cts_box : Graph
{
    public required SceneObject BrokenBox;

    public ep5_recreationWard_cts_box() => OnCustomEvent(name => name == "PLAY_CTS_FALLINGBOX" ? Fall() : Chain.Done);

    async Chain Fall()
    {
        InventoryRemoveItem("INV_BOX");
        MakeVisible(Self);
        await SetAnimatorState(Self, "box_falling");
        MakeInvisible(Self);
        EnableObject(BrokenBox);
    }
}
