namespace Lantern.Graphs;

public sealed class ep4_room_backyard : Ep4YardGraph
{
    /// <summary>With the star map fresh from the grave he has to walk, or he would miss the scream.</summary>
    protected override void Prepare()
    {
        if (!PreviousRoomIs("ep4_woodenBox") || !InventoryHasObject("INV_STARMAP"))
            return;
        EnableFastTravel("DOOR_BACKYARD_FRONTYARD", false);
        EnableFastTravel("DOOR_BACKYARD_LIVINGROOM", false);
        EnableFastTravel("DOOR_BACKYARD_BASEMENT", false);
    }
}
