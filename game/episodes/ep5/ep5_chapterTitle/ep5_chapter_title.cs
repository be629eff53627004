namespace Lantern.Graphs;

public sealed class ep5_chapter_title() : ChapterTitleGraph("ep5_eastHillEntrance");
