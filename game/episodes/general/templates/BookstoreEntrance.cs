/*
 * Gives PlainRoomGraph varaza as character and template, and its own list as the entries.
 */
namespace Lantern.Graphs;

public sealed class BookstoreEntrance() : PlainRoomGraph("varaza", "varaza")
{
    public required List<SceneObject> Spawpoints;

    protected override IReadOnlyList<SceneObject> Entries => Spawpoints;
}
