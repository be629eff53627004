namespace Lantern.Sound;

/// <summary>How loud something is in the left and in the right ear.</summary>
readonly record struct StereoGain(float Left, float Right)
{
    public static StereoGain operator +(StereoGain a, StereoGain b) => new(a.Left + b.Left, a.Right + b.Right);

    public static StereoGain operator -(StereoGain a, StereoGain b) => new(a.Left - b.Left, a.Right - b.Right);

    public static StereoGain operator *(StereoGain a, float factor) => new(a.Left * factor, a.Right * factor);
}
