namespace Lantern.Rooms;

/// <summary>What the inspector does in the grounds.</summary>
public static class Ep4Moves
{
    public static readonly Move[] Outdoors = [new("FakePlayer1", 1.5f, Pose.Crouch), new("Scrabling", 2, Pose.Crouch)];
}
