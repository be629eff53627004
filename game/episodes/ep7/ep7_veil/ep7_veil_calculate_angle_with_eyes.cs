/*
 * Picks the eye's gaze anew on each update from where he stands, but does nothing until
 * ep7_veil_eye_fadein has set this eye's own flag.
 */
using System.Numerics;

namespace Lantern.Graphs;

/// <summary>An open eye looks where he is.</summary>
public sealed class ep7_veil_calculate_angle_with_eyes : Graph
{
    string? seekFlag;

    public ep7_veil_calculate_angle_with_eyes() => OnUpdate(Follow);

    async Chain Follow()
    {
        if (!FlagBoolCheck(seekFlag ??= Self.Name + "-eyeseek") || Player is not { } doctor)
            return;
        // The angle is taken from the x axis: near 0 when he is far to the right, near 180 far to
        // the left, and 90 when he is straight below.
        var gaze = AngleBetween(doctor.Position - Self.Position, Vector3.UnitX) switch
        {
            < 60 => "Right",
            < 80 => "CenterRight",
            < 100 => "Center",
            < 120 => "CenterLeft",
            _ => "Left",
        };
        AnimatorPlay(Self, gaze, 0);
    }
}
