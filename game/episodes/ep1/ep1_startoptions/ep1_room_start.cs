namespace Lantern.Graphs;

/// <summary>Hands over to the attic.</summary>
public sealed class ep1_room_start : Graph
{
    public ep1_room_start() => OnRoom(async () => RoomAwakeDone(), Start, async () => RoomExitDone(), onOwnObject: true);

    async Chain Start() => LoadRoom("ep1_atticIntro", fadeOut: false);
}
