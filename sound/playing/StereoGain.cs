namespace Lantern.Sound;

/// <summary>How loud something is in the left and in the right ear.</summary>
readonly record struct StereoGain(float Left, float Right)
{
    public static readonly StereoGain Both = new(1, 1);

    /// <summary>Equally strong wherever it stands, from −1 left to 1 right.</summary>
    public static StereoGain At(float pan) => new(Cos((pan + 1) * PI / 4), Sin((pan + 1) * PI / 4));

    public static StereoGain operator +(StereoGain a, StereoGain b) => new(a.Left + b.Left, a.Right + b.Right);

    public static StereoGain operator -(StereoGain a, StereoGain b) => new(a.Left - b.Left, a.Right - b.Right);

    public static StereoGain operator *(StereoGain a, StereoGain b) => new(a.Left * b.Left, a.Right * b.Right);

    public static StereoGain operator *(StereoGain a, float factor) => new(a.Left * factor, a.Right * factor);
}
