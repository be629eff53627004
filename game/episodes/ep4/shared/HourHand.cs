namespace Lantern;

/// <summary>The short hand of a clock creeps on from its mark while the long one goes round.</summary>
public sealed class HourHand : Behaviour
{
    const float DegreesEachFiveMinutes = 2.5f;

    /// <summary>The flag with the mark at which the long hand stands.</summary>
    public required string Minutes { get; init; }

    protected override void LateUpdate() =>
        Object.LocalRotation = new(0, 0, -DegreesEachFiveMinutes * ((float)GameManager.Instance.Flags.GetFlagNumber(Minutes) % 12));
}
