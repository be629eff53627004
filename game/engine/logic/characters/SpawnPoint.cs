namespace Lantern;

/// <summary>Where the player enters; it is named like the room that he comes from.</summary>
public sealed class SpawnPoint : Behaviour
{
    public enum LookAtDirections
    {
        Left,
        Right,
        UpLeft,
        UpRight,
    }

    public LookAtDirections LookAtDirection { get; set; }
}
