namespace Trovano;

public sealed partial class InputBlocker
{
    const float BounceHeight = 100, BounceSeconds = 0.5f;

    /// <summary>
    /// Canvas units. Words and pictures usually stand above a button, so the hand points at it from below if there is this much room, else
    /// from the side.
    /// </summary>
    const float RoomBelow = 340;

    /// <summary>Changes while the camera moves, because a pen moves over the screen then.</summary>
    Vector2 pointedAt;

    /// <summary>0 for a place on the deck.</summary>
    float buttonWidth;

    void ShowFinger(Vector2 at, float width = 0)
    {
        if (tutorialFinger.Live is not { } finger) return;
        finger.Object.On = true;
        bounce?.Stop();
        (pointedAt, buttonWidth) = (at, width);
        bounce = Run(Bounce(finger));
    }

    void HideFinger()
    {
        bounce?.Stop();
        tutorialFinger.Live?.Object.On = false;
    }

    Steps Bounce(UIRect finger)
    {
        for (float seconds = 0; ; seconds += Time.RealStep)
        {
            bool isBelow = pointedAt.Y + Object.Rect.Height / 2 > RoomBelow;
            float away = BounceHeight * (1 - MathF.Pow(MathF.Abs(seconds / BounceSeconds % 2 - 1), 3));
            // The hand touches only the edge, so that the button's text can be read.
            float aside = buttonWidth == 0 ? 0 : pointedAt.X > 1 ? -1 : 1, edge = MathF.Max(0, buttonWidth / 2 - FingerGap);
            finger.AnchoredPosition = pointedAt + (isBelow ? new Vector2(0, -away) : aside == 0 ? new(0, away) : new(aside * (edge + away), 0));
            finger.Object.LocalEuler = new(0, 0, isBelow ? 180 : -90 * aside);
            yield return NextFrame;
        }
    }

    /// <summary>The middle of a control, measured from the middle of the screen.</summary>
    Vector2 MiddleOf(GameObject target)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        target.Rect.Corners(corners);
        var middle = Object.ToLocal((corners[0] + corners[2]) / 2);
        return new(middle.X, middle.Y);
    }
}
