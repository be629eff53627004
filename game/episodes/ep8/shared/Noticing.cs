namespace Lantern.Rooms;

/// <summary>A shadow that has been waiting for somebody, and now sees him.</summary>
public static class Noticing
{
    /// <param name="drawing">Shows the first of these looks.</param>
    public static ObjectBuilder Notices(this ObjectBuilder shade, ObjectBuilder drawing, Cut[] looks) =>
        shade.State("Notices", 3, [drawing.Cue.Looks(time => looks[(int)((looks.Length - 1) * Easing.Between(time, .8f, 1.8f))])]);

    /// <summary>From one pose to the other.</summary>
    public static Cut[] Between(Pose from, Pose to, Func<Pose, Cut> draw) => [.. Enumerable.Range(0, 7).Select(step => draw(Pose.Mix(from, to, step / 6f)))];
}
