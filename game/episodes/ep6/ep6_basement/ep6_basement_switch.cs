/*
 * Using the hidden lever fades out into the room ep6_switch.
 */
namespace Lantern.Graphs;

public sealed class ep6_basement_switch : Graph
{
    public ep6_basement_switch() => OnReact(async () => LoadRoom("ep6_switch", fadeOut: true));
}
