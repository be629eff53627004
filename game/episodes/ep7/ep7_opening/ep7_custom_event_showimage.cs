/*
 * Gives ReplaceImageStep a type of its own and adds nothing.
 */
namespace Lantern.Graphs;

public sealed class ep7_custom_event_showimage : ReplaceImageStep;
