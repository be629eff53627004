using System.Numerics;

namespace Lantern;

/// <summary>While it is pressed, the hand that was taken hold of goes to where the pointer is, by the shorter way: the short one only to full hours.</summary>
public sealed class ClockDial : Behaviour
{
    const float Axle = .4f;
    const float ShortHand = 2;

    string asked = "";
    bool wasHeld;
    bool holdsShortHand;

    bool IsHeld =>
        PuzzlePress.IsHeld
        && Get<CustomInteractive>() is { IsCursorOver: true }
        && GameManager.Instance.Logic.CurrentState == LogicManager.LogicStates.Interactive;

    static int Minute => (int)GameManager.Instance.Flags.GetFlagNumber("THIS_MINUTE") % 12;

    /// <summary>In steps of five minutes.</summary>
    static int Time => (int)GameManager.Instance.Flags.GetFlagNumber("THIS_HOUR") % 12 * 12 + Minute;

    protected override void Update()
    {
        var isHeld = IsHeld;
        if (isHeld && !wasHeld)
            holdsShortHand = IsOnShortHand(Pointer());
        wasHeld = isHeld;
        var asks = isHeld ? WayTo(Pointer()) : "";
        if (asks == asked)
            return;
        if (asked != "")
            StdSendCustomEvent.Broadcast("STOP_SPIN_CLOCK");
        if (asks != "")
            StdSendCustomEvent.Broadcast(asks);
        asked = asks;
    }

    /// <summary>From the middle of the dial.</summary>
    Vector2 Pointer()
    {
        var pointer = World.Current.Find<Controller>()!.TapPosition();
        return Camera.Main!.ScreenToWorld(new(pointer.X, pointer.Y)) - new Vector2(Object.Position.X, Object.Position.Y);
    }

    /// <summary>Clockwise from the top, 0 to 12.</summary>
    static float MarkAt(Vector2 place) => (MathF.Atan2(place.X, place.Y) / MathF.Tau * 12 + 12) % 12;

    static bool IsOnShortHand(Vector2 place) =>
        place.Length() is > Axle and < ShortHand && Apart(MarkAt(place), Time / 12f) < 1 && Apart(MarkAt(place), Time / 12f) < Apart(MarkAt(place), Minute);

    static float Apart(float mark, float other) => MathF.Abs(MathF.IEEERemainder(mark - other, 12));

    /// <summary>None when the hand is there, or when all marks are equally near.</summary>
    string WayTo(Vector2 place)
    {
        var mark = (int)MathF.Round(MarkAt(place));
        var (ahead, round) = holdsShortHand ? (mark * 12 - Time, 144) : (mark - Minute, 12);
        ahead = (ahead % round + round) % round;
        if (place.Length() < Axle || ahead == 0)
            return "";
        return ahead <= round / 2 ? "SPIN_RIGHT_CLOCK" : "SPIN_LEFT_CLOCK";
    }
}
