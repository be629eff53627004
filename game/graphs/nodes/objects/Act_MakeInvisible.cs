/*
 * Fixes VisibilityNode to the invisible case and adds nothing of its own.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "SCN0 Make Invisible")]
public sealed class Act_MakeInvisible() : VisibilityNode(visible: false);
