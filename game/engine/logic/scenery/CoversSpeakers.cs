namespace Lantern;

/// <summary>On a picture that hides the whole room: while it is shown, no speech globe points at somebody behind it.</summary>
public sealed class CoversSpeakers : Behaviour
{
    FrameDialog? dialog;

    protected override void LateUpdate()
    {
        if (Get<SpriteRenderer>() is { IsLive: true, Color.A: > 0 })
            (dialog ??= World.Current.Find<FrameDialog>())?.HideTalk();
    }
}
