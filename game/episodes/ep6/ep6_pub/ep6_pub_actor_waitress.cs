/*
 * Answers a talk to the waitress with the dialogue "ep6_waitress".
 */
namespace Lantern.Graphs;

public sealed class ep6_pub_actor_waitress : Graph
{
    public ep6_pub_actor_waitress() => OnActor(() => Converse("ep6_waitress"));
}
