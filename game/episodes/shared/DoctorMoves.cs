namespace Lantern.Rooms;

/// <summary>What the doctor has to do in more than one episode.</summary>
static class DoctorMoves
{
    static readonly Pose scooping = Pose.Crouch with { Lean = 38, NearHand = new(84, -108), FarHand = new(92, -98) };
    static readonly Pose throwingEarth = Pose.Crouch with { Lean = 26, NearHand = new(20, -96), FarHand = new(36, -92) };

    /// <summary>With his hands, crouching before and afterwards.</summary>
    public static readonly Move Digs = new("Digs", 1.8f, Pose.Crouch, scooping, throwingEarth, scooping, throwingEarth, scooping, throwingEarth, Pose.Crouch);
}
