namespace Lantern.Graphs;

public sealed class ep8_beachMirror_door_beach_logic() : ThroughMirrorGraph(Orientation.NormalRight, "ep8_beach");
