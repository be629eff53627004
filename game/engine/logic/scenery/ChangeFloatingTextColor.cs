namespace Lantern;

/// <summary>On a button: gives a text over the room another colour for as long as the pointer lies there.</summary>
public sealed class ChangeFloatingTextColor : Behaviour
{
    Button? button;

    public FloatingText? FloatingText { get; set; }
    public Color ColorToReplaceWith { get; set; } = Color.White;
    public Color PreviousColor { get; set; } = Color.White;

    /// <summary>The text's place can be touched.</summary>
    bool IsOpen => FloatingText.OrNull()?.Get<BoxCollider>() is { Enabled: true };

    public void ChangeColor()
    {
        if (IsOpen)
            FloatingText!.ChangeTextColor(ColorToReplaceWith);
    }

    public void RevertChange()
    {
        if (IsOpen)
            FloatingText!.ChangeTextColor(PreviousColor);
    }

    protected override void Start()
    {
        button = Get<Button>();
        if (button != null)
            button.Interactable = false;
    }

    protected override void Update()
    {
        if (button != null && IsOpen)
            button.Interactable = true;
    }
}
