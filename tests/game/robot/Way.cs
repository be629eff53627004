namespace Lantern.Tests;

/// <summary>A way out of a room, as its plan has it.</summary>
/// <param name="Thing">What is tapped or walked into.</param>
sealed record Way(string From, string To, string Thing, Way.Kinds Kind)
{
    public enum Kinds
    {
        Door,

        /// <summary>A hot spot whose graph names the room: an exit, a place on a map, a bed.</summary>
        Hotspot,
        Area,

        /// <summary>The room's own graph leads on.</summary>
        Story,
    }

    public bool IsLocked { get; init; }
    public bool StartsHidden { get; init; }

    static FlagsManager Flags => GameManager.Instance.Flags;

    /// <summary>An open door counts 1; whatever may not let him through, or may set the story going, is worth a long way round.</summary>
    public int Cost =>
        Kind switch
        {
            Kinds.Door => 1,
            Kinds.Hotspot => Thing.StartsWith("INT_EXIT", StringComparison.Ordinal) ? 1 : 10,
            _ => 20,
        }
        + (IsShut ? 40 : 0)
        + (IsHidden ? 80 : 0);

    bool IsShut => IsLocked && !Flags.GetFlagBool($"{Thing}.OPEN");

    bool IsHidden => Flags.Exists($"_{Thing}_ENABLED") ? !Flags.GetFlagBool($"_{Thing}_ENABLED") : StartsHidden;
}
