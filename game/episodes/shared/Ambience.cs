namespace Lantern.Graphs;

/// <summary>A sound that the room begins by itself, and that goes on until a graph stops it.</summary>
public sealed class Ambience : Graph
{
    [Names(Named.Sound)]
    public string Sound = "";

    public Ambience() => OnRoom(start: async () => PlaySound(Sound, loop: true));
}
