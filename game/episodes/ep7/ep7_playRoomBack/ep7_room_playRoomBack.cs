/*
 * Loops the sound of the play next door until the player leaves the room.
 */
namespace Lantern.Graphs;

public sealed class ep7_room_playRoomBack : Season2RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        PlaySound("SFX_PLAYROOM_NEXT_DOOR", loop: true);
    }

    protected override Chain Exit() => ExitStopping(.5f, "SFX_PLAYROOM_NEXT_DOOR");
}
