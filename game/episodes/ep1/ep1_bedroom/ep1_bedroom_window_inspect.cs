namespace Lantern.Graphs;

/// <summary>Once he has looked at the window, it is a way.</summary>
public sealed class ep1_bedroom_window_inspect() : LookThatShowsDoor("DOOR_BEDROOM_OFFICE", "INT_WINDOW");
