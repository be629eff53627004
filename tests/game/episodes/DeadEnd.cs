namespace Lantern.Tests;

/// <summary>A way in which a player once could get stuck.</summary>
/// <param name="Room">Where he begins.</param>
/// <param name="Story">What he carries and the flags that are set, with blanks between: "INV_CROW COAT_HANG PRAYERS=3".</param>
/// <param name="Play">What he does, and what must hold then.</param>
public sealed record DeadEnd(string Name, string Room, string Story, Action<Robot> Play);
