/*
 * Has PlainRoomGraph spawn Zizuvuraz at one of its SpawnPoints; only the character's name takes
 * the capital.
 */
namespace Lantern.Graphs;

public sealed class RocksHill() : PlainRoomGraph("Zizuvuraz", "zizuvuraz")
{
    public required List<SceneObject> SpawnPoints;

    protected override IReadOnlyList<SceneObject> Entries => SpawnPoints;
}
