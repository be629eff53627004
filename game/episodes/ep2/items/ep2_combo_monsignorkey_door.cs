namespace Lantern.Graphs;

[Unplaced("The key carries its twin; with both, everything would happen twice.", Room = typeof(Rooms.ep2_hall))]
public sealed class ep2_combo_monsignorkey_door : UnlockMonsignorsDoor;
