namespace Lantern.Graphs;

/// <summary>The second, third or fourth room of the maze. The gate before it has said which sound is right; when it is silence, the crickets stop too.</summary>
public abstract class LaterMazeRoomGraph : MazeRoomGraph
{
    public required SceneObject AS_CRICKETS;

    static bool IsSilenceRight => FlagStringCheck("NEXT_RIGHT_SOUND", "FX_FOG_SILENCE");

    protected override async Chain Start()
    {
        if (!IsSilenceRight)
            PlaySound("FX_FOG_PH1", AS_CRICKETS, loop: true);
        SendCustomEvent("START_FOG_CONTROLLER");
        RoomStartDone();
    }

    protected override string[] DrawSounds() => Shuffled("FX_FOG_WIND", "FX_FOG_SEA", IsSilenceRight ? "FX_FOG_SILENCE" : "FX_FOG_CROWS");
}
