namespace Lantern.Platform;

/// <summary>Can be pressed. All that lies below its object is lit as it is: brighter under the pointer, dim while it can't be used.</summary>
public sealed class Button : Behaviour
{
    const float Off = .42f,
        Pressed = .7f,
        Over = 1;

    bool isOver;
    bool isPressed;

    /// <summary>Its own switch; see also <see cref="CanBePressed"/>.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>What the scene binds to it.</summary>
    public Action? Click { get; init; }

    /// <summary>After what the scene binds.</summary>
    public event Action? Clicked;

    /// <summary>It and every group above it are interactable.</summary>
    public bool CanBePressed => Interactable && IsLive && CanvasGroup.Allows(Object);

    /// <summary>The pointer is over it, and could press it.</summary>
    public bool IsAimedAt => isOver && CanBePressed;

    /// <summary>How brightly it is lit while no pointer is near.</summary>
    public float Normal { get; set; } = .8f;

    /// <summary>How brightly it is lit at the moment.</summary>
    internal float Light { get; private set; }

    public void Press()
    {
        if (!CanBePressed)
            return;
        Click?.Invoke();
        Clicked?.Invoke();
    }

    /// <summary>Looks as if no pointer had come near.</summary>
    public void Deselect()
    {
        isOver = isPressed = false;
        Light = Wanted;
        if (World.Current.Find<EventSystem>() is { } events && events.Selected == Object)
            events.Selected = null;
    }

    float Wanted =>
        !Interactable ? Off
        : isPressed ? Pressed
        : isOver ? Over
        : Normal;

    protected internal override void OnCreate() => Light = Normal;

    protected internal override void OnDisable() => isOver = isPressed = false;

    protected internal override void Update() => Light += Math.Clamp(Wanted - Light, -.06f, .06f);

    protected internal override void OnPointerEnter() => isOver = true;

    protected internal override void OnPointerExit() => isOver = isPressed = false;

    protected internal override void OnPointerDown()
    {
        isPressed = true;
        if (World.Current.Find<EventSystem>() is { } events)
            events.Selected = Object;
    }

    protected internal override void OnPointerUp() => isPressed = false;

    protected internal override void OnPointerClick() => Press();
}
