namespace Lantern.Graphs;

public sealed class ep2_room_opening() : TitlesGraph("OPENING", "ep2_corridorHpn");
