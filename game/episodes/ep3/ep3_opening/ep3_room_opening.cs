namespace Lantern.Graphs;

public sealed class ep3_room_opening() : TitlesGraph("MUSIC_OPENING", "ep3_forestOfMemories");
