namespace Lantern.Graphs;

public sealed class ep8_custom_event_showimage : ReplaceImageStep;
