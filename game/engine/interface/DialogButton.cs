namespace Lantern;

/// <summary>Tells the animator of a button what the pointer does.</summary>
public sealed class DialogButton : Behaviour
{
    Button? button;
    EventSystem? eventSystem;

    public bool ChoiceUsed { get; set; }

    /// <summary>Only a button that is animated has one.</summary>
    Animator? Animation => Get<Animator>();

    protected override void OnCreate()
    {
        button = Get<Button>();
        eventSystem = World.Current.Find<EventSystem>();
    }

    protected override void OnPointerEnter() => Say(highlighted: true, normal: false);

    protected override void OnPointerExit()
    {
        if (Animation == null)
            return;
        Say(highlighted: false, normal: true);
        Animation.SetBool("Pressed", false);
        if (eventSystem.OrNull() is { } events && events.Selected == button?.Object)
            events.Selected = null;
    }

    protected override void OnPointerDown() => Animation?.SetBool("Pressed", true);

    void Say(bool highlighted, bool normal)
    {
        Animation?.SetBool("Highlighted", highlighted);
        Animation?.SetBool("Normal", normal);
    }
}
