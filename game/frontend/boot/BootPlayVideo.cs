namespace Lantern;

/// <summary>The first sound of the game.</summary>
public sealed class BootPlayVideo : Behaviour
{
    protected override void Start() => Get<AudioSource>()?.Play();
}
