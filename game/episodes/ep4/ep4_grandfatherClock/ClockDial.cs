using System.Numerics;

namespace Lantern;

/// <summary>While it is pressed, the long hand goes to where the pointer is, by the shorter way.</summary>
public sealed class ClockDial : Behaviour
{
    const float Axle = .4f;

    string asked = "";

    bool IsHeld =>
        PuzzlePress.IsHeld
        && Get<CustomInteractive>() is { IsCursorOver: true }
        && GameManager.Instance.Logic.CurrentState == LogicManager.LogicStates.Interactive;

    protected override void Update()
    {
        var asks = IsHeld ? WayTo(Pointer()) : "";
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

    /// <summary>None when the hand is there, or when all marks are equally near.</summary>
    static string WayTo(Vector2 place)
    {
        var mark = (int)MathF.Round(MathF.Atan2(place.X, place.Y) / MathF.Tau * 12);
        var marksAhead = (mark - (int)GameManager.Instance.Flags.GetFlagNumber("THIS_MINUTE") + 24) % 12;
        if (place.Length() < Axle || marksAhead == 0)
            return "";
        return marksAhead <= 6 ? "SPIN_RIGHT_CLOCK" : "SPIN_LEFT_CLOCK";
    }
}
