using static Lantern.GameManager;

namespace Lantern;

/// <summary>A slider with a button on either side that moves it by a step.</summary>
public sealed class OptionsSlider : Behaviour
{
    public event GameManagerEvent? OnValueChanged;

    public Button LeftButton { get; set; } = null!;
    public Button RightButton { get; set; } = null!;

    /// <summary>So many frames a button rests after a press.</summary>
    public int WaitFrames { get; set; } = 10;
    public Slider SliderUI { get; set; } = null!;

    /// <summary>Of one press, in the slider's own units.</summary>
    public float valueDelta { get; set; } = .1f;
    public float currentValue { get; private set; } = .5f;

    /// <summary>A part of the whole.</summary>
    public float Value => currentValue / SliderUI.Maximum;

    public void SetValue(float val) => SliderUI.Value = MathF.Truncate(SliderUI.Maximum * val);

    /// <summary>The slider itself says so, whoever has moved it.</summary>
    public void UpdateValue(float val)
    {
        currentValue = val;
        OnValueChanged?.Invoke();
    }

    public void OnLeftButton() => Step(LeftButton, -valueDelta);

    public void OnRightButton() => Step(RightButton, valueDelta);

    void Step(Button pressed, float delta)
    {
        var before = SliderUI.Value;
        SliderUI.Value += delta;
        if (SliderUI.Value == before)
            UpdateValue(before);
        StartRoutine(wait(pressed));
    }

    IEnumerator<Wait?> wait(Button pressed)
    {
        pressed.Interactable = false;
        for (var left = WaitFrames; left > 0; left--)
            yield return Wait.Frame;
        pressed.OrNull()?.Interactable = true;
    }
}
