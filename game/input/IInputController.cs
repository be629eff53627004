using System.Numerics;

namespace Lantern;

/// <summary>One of the devices with which the game can be played.</summary>
public interface IInputController
{
    /// <summary>The button that acts, or the finger, is held.</summary>
    bool IsDown();

    /// <summary>In this frame, and the room may take it.</summary>
    bool Tap();

    /// <summary>False: the tap takes back. Asked only after a tap.</summary>
    bool IsPrimaryTap();

    /// <summary>Pixels of the screen from its bottom left.</summary>
    Vector2 InputPosition();

    /// <summary>After the updates of every frame: what held for this frame is over.</summary>
    void Clear();

    /// <summary>Everything that can be used is to be shown.</summary>
    bool IconRevealerCalled();

    /// <summary>Pause, or back.</summary>
    bool PauseCalled();

    bool AlternativeEscapeButtonCalled();
}
