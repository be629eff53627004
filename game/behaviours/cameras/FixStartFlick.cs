namespace Lantern;

/// <summary>A second after the room has opened, the camera no longer sees what lies right before it.</summary>
public sealed class FixStartFlick : Behaviour
{
    protected override void Start() => StartRoutine(Fix());

    static IEnumerator<Wait?> Fix()
    {
        yield return Wait.Seconds(1);
        World.Current.Find<Camera>()?.NearClip = .5f;
    }
}
