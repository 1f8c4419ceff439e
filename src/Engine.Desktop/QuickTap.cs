using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Notices very short taps on a touchpad. Such a tap is over within one frame, and the window library only tells the state of the buttons at
/// its end. But each press also overwrites the library's last gesture. So before the events are read we set a gesture that no mouse can make,
/// and afterwards we see whether it is still there.
/// </summary>
static class QuickTap
{
    const uint SetGesture = 17;
    const Gesture Bait = Gesture.PinchIn;

    static bool isLaid;

    /// <summary>Whether a button went down and up again since <see cref="Lay"/> was called.</summary>
    public static bool Happened => isLaid && Raylib.GetGestureDetected() != Bait && !AnyButtonIsDown;

    public static unsafe void Lay()
    {
        var order = new AutomationEvent { Type = SetGesture };
        order.Params[0] = (int)Bait;
        Raylib.PlayAutomationEvent(order);
        isLaid = Raylib.GetGestureDetected() == Bait && !AnyButtonIsDown;
    }

    static bool AnyButtonIsDown
    {
        get
        {
            for (var button = MouseButton.Left; button <= MouseButton.Back; button++)
                if (Raylib.IsMouseButtonDown(button)) return true;
            return false;
        }
    }
}
