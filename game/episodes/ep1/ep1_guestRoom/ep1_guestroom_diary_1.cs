namespace Lantern.Graphs;

public sealed class ep1_guestroom_diary_1() : PaperOnFloor("NOTE_1_3");
