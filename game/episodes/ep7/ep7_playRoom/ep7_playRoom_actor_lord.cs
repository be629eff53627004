/*
 * Answers the lord's actor event with the ep7_lord_playroom dialogue.
 */
namespace Lantern.Graphs;

public sealed class ep7_playRoom_actor_lord : Graph
{
    public ep7_playRoom_actor_lord() => OnActor(() => Converse("ep7_lord_playroom"));
}
