namespace Trovano;

public sealed partial class InputBlocker
{
    const float BounceHeight = 100, BounceSeconds = 0.5f;

    /// <summary>Words, and the picture of what is sold, stand above what is to be pressed: the hand comes from below, where there is so much room for it.</summary>
    const float RoomBelow = 340;

    /// <summary>A pen moves over the screen while the camera flies.</summary>
    Vector2 pointedAt;

    void ShowFinger(Vector2 at)
    {
        if (tutorialFinger.Live is not { } finger) return;
        finger.Object.On = true;
        bounce?.Stop();
        pointedAt = at;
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
            float near = MathF.Pow(MathF.Abs(seconds / BounceSeconds % 2 - 1), 3);
            finger.AnchoredPosition = pointedAt + new Vector2(0, (isBelow ? -BounceHeight : BounceHeight) * (1 - near));
            finger.Object.LocalEuler = new(0, 0, isBelow ? 180 : 0);
            yield return NextFrame;
        }
    }

    /// <summary>The middle of a control, as seen from the middle of the screen.</summary>
    Vector2 MiddleOf(GameObject target)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        target.Rect.Corners(corners);
        var middle = Object.ToLocal((corners[0] + corners[2]) / 2);
        return new(middle.X, middle.Y);
    }
}
