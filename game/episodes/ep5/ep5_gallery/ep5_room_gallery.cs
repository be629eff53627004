/*
 * Starts the calls from the cell before the inherited start runs, and switches near interaction on
 * after it. Exit switches that off again before the room reports itself done.
 */
namespace Lantern.Graphs;

public sealed class ep5_room_gallery : LowerWardGraph
{
    protected override Chain BringIn() => BringInWithLamp();

    protected override async Chain Start()
    {
        SendCustomEvent("INSIDE_SCREAMS_START", toAll: true);
        await base.Start();
        EnableNearInteraction(true);
    }

    protected override async Chain Exit()
    {
        EnableNearInteraction(false);
        PlaySong("SILENCE_SONG", loop: false);
        RoomExitDone();
    }
}
