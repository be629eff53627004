namespace Lantern;

/// <summary>Rolls the names over the time that it is told, and tells the graphs when they are through.</summary>
public sealed class CreditsStaffAnimation : Behaviour
{
    public string NOTIFICATION_EVENT_NAME { get; set; } = "CREDITS_END";

    public void StartAnimation(float time) => StartRoutine(Roll(time));

    /// <summary>For a view that tells when it has moved: the roll takes no notice.</summary>
    public void OnValueChanged(float position) { }

    IEnumerator<Wait?> Roll(float time)
    {
        var credits = Get<ScrollView>();
        for (var remaining = time; remaining > 0; remaining -= World.Current.Step)
        {
            credits?.Position = Math.Clamp(remaining / time, 0, 1);
            yield return Wait.Frame;
        }
        GameManager.Instance.Logic.QueueBroadcastEvent(NOTIFICATION_EVENT_NAME);
    }
}
