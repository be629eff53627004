namespace Lantern.Graphs;

public sealed class ep1_guestroom_letter_2() : PaperOnFloor("NOTE_1_4");
