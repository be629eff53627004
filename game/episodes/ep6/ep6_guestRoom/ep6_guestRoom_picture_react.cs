namespace Lantern.Graphs;

[Unplaced("The photograph lies on the suitcase, whose graph takes it.", Room = typeof(Rooms.ep6_guestRoom))]
public sealed class ep6_guestRoom_picture_react : PhotographGraph;
