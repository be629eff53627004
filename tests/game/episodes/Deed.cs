namespace Lantern.Tests;

/// <summary>What a player does to a thing, and wants to find done when he comes back.</summary>
/// <param name="Room">Where it is.</param>
/// <param name="Story">What he carries and the flags that are set, with blanks between: "INV_CROW COAT_HANG PRAYERS=3".</param>
/// <param name="Passing">Names of things that may look different at the next visit, with blanks between: a splash, somebody who has left.</param>
public sealed record Deed(string Name, string Room, string Story, Action<Robot> Play, string Passing = "");
