namespace Lantern.Graphs;

public sealed class ep7_chapter_title() : ChapterTitleGraph("ep7_map");
