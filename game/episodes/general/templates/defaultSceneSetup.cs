/*
 * Gives PlainRoomGraph the same character and template as RocksHill, with its own SpawnPoints as
 * entries.
 */
namespace Lantern.Graphs;

public sealed class defaultSceneSetup() : PlainRoomGraph("Zizuvuraz", "zizuvuraz")
{
    public required List<SceneObject> SpawnPoints;

    protected override IReadOnlyList<SceneObject> Entries => SpawnPoints;
}
