namespace Lantern;

/// <summary>Somebody to talk to.</summary>
public sealed class DialogActor : Usable
{
    public GameManager.GameManagerEvent? GraphExecute { get; set; }

    /// <summary>As the conversations call him.</summary>
    public string ActorName { get; set; } = "";

    /// <summary>Of his words.</summary>
    public Color ActorColor { get; set; } = Color.White;

    /// <summary>His graph says what happens, not a conversation alone.</summary>
    public bool HasCustomLogic { get; set; }
    public string Conversation { get; set; } = "";

    /// <summary>Where the sign of his speaking appears; it can be mirrored.</summary>
    public SceneObject? GlobePosition { get; set; }
    public bool InvertGlobe { get; set; }

    /// <summary>Used without walking there.</summary>
    public bool IsImmediate { get; set; }

    public void CustomLogicDone() { }

    internal override void SkipWalk() => IsImmediate = true;

    protected override void Start() => this.WhenReady(() => GameManager.Instance.Dialogs.RegisterActor(this));
}
