namespace Lantern.Graphs;

/// <summary>A room of the maze. Each of its three gates gets a sound, which is kept in the flag that is called like the gate.</summary>
public abstract class MazeRoomGraph : FogRoomGraph
{
    public required SceneObject AS_DOOR1;
    public required SceneObject AS_DOOR2;
    public required SceneObject AS_DOOR3;

    protected MazeRoomGraph() => OnCustomEvent("START_FOG_CONTROLLER", GiveGatesTheirSounds);

    /// <summary>For the three gates, from left to right.</summary>
    protected abstract string[] DrawSounds();

    protected static string[] Shuffled([Names(Named.Sound)] params string[] sounds)
    {
        World.Current.Random.Shuffle(sounds);
        return sounds;
    }

    protected override void FallSilent()
    {
        StopSound("FX_FOG_WIND");
        StopSound("FX_FOG_CROWS");
        StopSound("FX_FOG_SEA");
        StopSound("FX_FOG_PH1");
        StopSound("FX_FOG_SILENCE");
    }

    async Chain GiveGatesTheirSounds()
    {
        var sounds = DrawSounds();
        Give("DOOR_1", AS_DOOR1, sounds[0]);
        Give("DOOR_2", AS_DOOR2, sounds[1]);
        Give("DOOR_3", AS_DOOR3, sounds[2]);
    }

    static void Give([Names(Named.Flag)] string gate, SceneObject source, string sound)
    {
        PlaySound(sound, source, loop: true);
        FlagStringSet(gate, sound);
    }
}
