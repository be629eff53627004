/*
 * Has no steps of its own: LookCloser does the work, given ep4_woodenBox.
 */
namespace Lantern.Graphs;

public sealed class ep4_backyard_tomb_2_inspect() : LookCloser("ep4_woodenBox");
