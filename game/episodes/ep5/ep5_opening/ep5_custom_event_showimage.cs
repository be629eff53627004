namespace Lantern.Graphs;

public sealed class ep5_custom_event_showimage : ReplaceImageStep;
