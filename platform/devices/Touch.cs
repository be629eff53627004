using System.Numerics;

namespace Lantern.Platform;

/// <summary>One finger in one frame.</summary>
/// <param name="FingerId">The first finger on the screen is 0; a later one takes the lowest number that is free.</param>
/// <param name="TapCount">How many taps have followed on one another quickly, this one among them.</param>
/// <param name="Position">Pixels of the screen from its bottom left.</param>
/// <param name="Delta">The way since the frame before.</param>
/// <param name="DeltaTime">Seconds since it last moved, began or ended.</param>
public readonly record struct Touch(int FingerId, int TapCount, Vector2 Position, Vector2 Delta, float DeltaTime, TouchPhase Phase)
{
    public bool IsDown => Phase is not (TouchPhase.Ended or TouchPhase.Cancelled);
}
