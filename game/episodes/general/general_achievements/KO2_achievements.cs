/*
 * Takes all its behaviour from MenuRoomGraph and adds nothing.
 */
namespace Lantern.Graphs;

public sealed class KO2_achievements : MenuRoomGraph;
