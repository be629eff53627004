namespace Lantern.Graphs;

/// <summary>The first room of the maze, in which the wind is right.</summary>
public sealed class ep3_room_fogWind : MazeRoomGraph
{
    protected override async Chain Start()
    {
        FlagStringSet("NEXT_RIGHT_SOUND", "FX_FOG_WIND");
        StopSong(0.5f);
        SendCustomEvent("START_FOG_CONTROLLER");
        RoomStartDone();
    }

    protected override string[] DrawSounds()
    {
        var wrong = Shuffled("FX_FOG_PH1", "FX_FOG_SEA", "FX_FOG_CROWS");
        return Shuffled("FX_FOG_WIND", wrong[0], wrong[1]);
    }
}
