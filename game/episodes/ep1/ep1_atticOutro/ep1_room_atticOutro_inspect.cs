namespace Lantern.Graphs;

[Unplaced("A second graph for the same look.", Room = typeof(Rooms.ep1_atticOutro))]
public sealed class ep1_room_atticOutro_inspect : LookAtZavavir;
