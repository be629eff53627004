/*
 * Shows the Sprite handed in by the room, through Study, when the fireplace is inspected.
 */
namespace Lantern.Graphs;

public sealed class ep6_cliffHouseInt_fireplace_inspect : CloseLookGraph
{
    [Names(Named.Shown)]
    public required SceneObject Sprite;

    public ep6_cliffHouseInt_fireplace_inspect() => OnInspect(() => Study(Sprite, "FIREPLACE_INSPECT"));
}
