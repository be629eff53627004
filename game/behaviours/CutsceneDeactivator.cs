namespace Lantern;

/// <summary>The player has control as soon as it is there.</summary>
public sealed class CutsceneDeactivator : Behaviour
{
    protected override void Start() => this.WhenReady(() => GameManager.Instance.Logic.EndCutscene());
}
