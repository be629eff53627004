namespace Lantern.Graphs;

public sealed class ep1_room_atticOutro_inspect_zavavir : LookAtZavavir;
