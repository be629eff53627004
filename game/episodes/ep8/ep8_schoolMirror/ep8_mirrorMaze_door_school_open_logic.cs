namespace Lantern.Graphs;

public sealed class ep8_mirrorMaze_door_school_open_logic() : ThroughMirrorGraph(Orientation.NormalLeft, "ep8_school");
