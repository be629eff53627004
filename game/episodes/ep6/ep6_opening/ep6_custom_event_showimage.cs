/*
 * Takes its whole behaviour from ReplaceImageStep and adds nothing.
 */
namespace Lantern.Graphs;

public sealed class ep6_custom_event_showimage : ReplaceImageStep;
