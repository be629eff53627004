namespace Lantern.Graphs;

public sealed class ep5_room_opening() : TitlesGraph("OPENING", "ep5_zizuvuraznightmare", songFade: 1);
