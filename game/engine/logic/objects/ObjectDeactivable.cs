namespace Lantern;

/// <summary>Can be switched on and off by graphs. Off, it is neither seen nor touched, but its graphs go on.</summary>
public sealed class ObjectDeactivable : Behaviour
{
    public bool EnabledAtStartup { get; set; } = true;

    /// <summary>What is left as it is.</summary>
    public bool SkipAnimator { get; set; }
    public bool SkipRenderer { get; set; }
    public bool SkipColliders { get; set; }

    /// <summary>Keeps under its name, for the whole episode, whether it is on.</summary>
    public bool Persist { get; set; } = true;
    public bool ObjectEnabled { get; private set; }

    /// <summary>For an object of another room: it is so when that room is loaded. Tells whether it was known.</summary>
    public static bool SetEnabledInFlag(string objectName, bool value)
    {
        var flags = GameManager.Instance.Flags;
        var existed = flags.Exists(Flag(objectName));
        flags.SetFlagBool(Flag(objectName), value);
        return existed;
    }

    public void SetEnabled(bool value)
    {
        if (Persist)
            SetEnabledInFlag(Object.Name, value);
        Show(value);
    }

    protected override void Start() =>
        this.WhenReady(() =>
        {
            var flags = GameManager.Instance.Flags;
            if (Persist && flags.Exists(Flag(Object.Name)))
                Show(flags.GetFlagBool(Flag(Object.Name)));
            else
                SetEnabled(EnabledAtStartup);
        });

    static string Flag(string name) => $"_{name}_ENABLED";

    void Show(bool on)
    {
        ObjectEnabled = on;
        if (!SkipRenderer)
            Switch<Renderer>(on);
        if (!SkipAnimator)
            Switch<Animator>(on);
        if (!SkipColliders)
            Switch<Collider>(on);
        Switch<FloatingText>(on);
        Switch<PathObstacle>(on);
        Switch<CharacterTint>(on);
    }

    void Switch<T>(bool on)
        where T : Behaviour
    {
        if (Get<T>() is { } part)
            part.Enabled = on;
    }
}
