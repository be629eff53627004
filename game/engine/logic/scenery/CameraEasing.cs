namespace Lantern;

/// <summary>How a camera hurries after something: it speeds up when that is far, and keeps its speed through small steps, so that the view doesn't shake.</summary>
/// <param name="SpeedUp">The distances at which it does so.</param>
readonly record struct CameraEasing(float MaxSpeed, float Acceleration, float SpeedUp, float SpeedDown, float Stop)
{
    public float Next(float speed, float distance)
    {
        var change = Acceleration * World.Current.Step;
        if (distance > SpeedUp)
            return MathF.Min(speed + change, MaxSpeed);
        if (distance < Stop)
            return 0;
        return distance < SpeedDown ? MathF.Max(speed - change, 0) : speed;
    }
}
