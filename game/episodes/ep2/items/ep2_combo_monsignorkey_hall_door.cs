namespace Lantern.Graphs;

public sealed class ep2_combo_monsignorkey_hall_door : UnlockMonsignorsDoor;
