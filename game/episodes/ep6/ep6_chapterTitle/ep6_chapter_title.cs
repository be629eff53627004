namespace Lantern.Graphs;

public sealed class ep6_chapter_title() : ChapterTitleGraph("ep6_map");
