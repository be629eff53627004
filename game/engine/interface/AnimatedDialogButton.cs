namespace Lantern;

/// <summary>A thing of the room that answers the pointer like a button of a conversation.</summary>
public sealed class AnimatedDialogButton : Behaviour
{
    Animator? animator;

    public FrameDialog? dialog { get; set; }
    public Label? text { get; set; }
    public int buttonNumber { get; set; }
    public bool selected { get; private set; }

    public void ButtonAction() { }

    protected override void Start() => animator = Get<Animator>();

    protected override void OnPointerEnter() => Say(isOver: true);

    protected override void OnPointerExit()
    {
        Say(isOver: false);
        selected = false;
    }

    void Say(bool isOver)
    {
        animator?.SetBool("Pressed", isOver);
        animator?.SetBool("Normal", !isOver);
    }
}
