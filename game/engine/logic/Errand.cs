using System.Numerics;

namespace Lantern;

/// <summary>What the player has sent him to do when he is there, and the item that he is to use; or only a place.</summary>
public sealed record Errand(Usable? Target, InventoryItem? Item = null, Vector3 Place = default)
{
    internal enum Purposes
    {
        None,
        Inspect,
        React,
        Door,
        Talk,
        Combine,

        /// <summary>It was tapped in the dark: he uses it when he has come near enough.</summary>
        Approach,
    }

    /// <summary>At the edge of a wide room a press that comes later is one of its own.</summary>
    const float PressedTwiceSeconds = 1.5f;

    readonly float since = World.Current.RealTime;

    internal Purposes Purpose { get; init; }

    /// <summary>Leads on from the end of the room to which he was sent.</summary>
    internal Usable? WayOn { get; init; }

    /// <summary>Whoever presses a way out twice wants to be gone.</summary>
    internal bool IsPressedAgainBy(Usable way) => way == Target || way == WayOn && World.Current.RealTime - since < PressedTwiceSeconds;
}
