namespace Lantern.Graphs;

public sealed class ep8_chapter_title() : ChapterTitleGraph("ep8_fogPath");
