namespace Lantern.Graphs;

public sealed class ep8_room_opening() : TitlesGraph("OPENING", "ep8_introduction", songFade: 1)
{
    [Names(Named.Room)]
    public string SceneAfterOpening = "ep8_introduction";

    protected override string RoomAfter => SceneAfterOpening;
}
