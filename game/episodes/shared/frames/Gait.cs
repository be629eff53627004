namespace Lantern.Rooms;

/// <summary>The walk of a figure that a cue moves: its feet keep pace with the way that it has come.</summary>
sealed class Gait(Figure figure, float size)
{
    const int Pictures = 12;

    readonly Cut[] steps = [.. Enumerable.Range(0, Pictures).Select(step => figure.Draw(Pose.Walk((float)step / Pictures)))];

    public Cut After(float pixels) => Cue.InTurn(steps, pixels / (4 * Pose.Stride * size) * Pictures);
}
