using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// A tap on a touchpad is over within one frame, and the window library only tells how the buttons stand afterwards. But each
/// press also overwrites its last gesture: so one that no mouse can make is left there, and looked for after the events.
/// </summary>
static class QuickTap
{
    const uint SetGesture = 17;
    const Gesture Bait = Gesture.PinchIn;

    static bool isLaid;

    /// <summary>A button went down and up again since <see cref="Lay"/>.</summary>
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
