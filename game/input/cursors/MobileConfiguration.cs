namespace Lantern;

/// <summary>A phone stays awake while the game runs.</summary>
public sealed class MobileConfiguration : Behaviour
{
    protected override void Start() => Screen.SleepTimeout = -1;
}
