namespace Lantern;

/// <summary>
/// Belongs to an answer and lies under all of them. With a game controller the answer that comes next is the chosen one wherever the cursor
/// is, as long as it is on no other.
/// </summary>
sealed class AnswerGround : Behaviour
{
    /// <summary>Since the last press: whoever still taps words away has not read the answers yet.</summary>
    const float Seconds = 1;

    float left = Seconds;

    public required Button Answer { get; init; }

    /// <summary>The first that has not been given yet.</summary>
    public bool IsNext { get; set; }

    protected override void Update()
    {
        var isWaiting =
            IsNext && Answer.CanBePressed && Controller.CurrentInputMode == InputMode.Gamepad && !World.Current.Devices.Pad.IsDown("Generic Interaction");
        left = isWaiting ? left - World.FrameSeconds : Seconds;
        Get<Image>()!.TakesPointer = left <= 0;
    }
}
