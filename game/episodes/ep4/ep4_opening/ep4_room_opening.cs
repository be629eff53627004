namespace Lantern.Graphs;

public sealed class ep4_room_opening() : TitlesGraph("MUSIC_OPENING", "ep4_veil");
