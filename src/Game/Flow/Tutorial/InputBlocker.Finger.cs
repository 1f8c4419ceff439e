namespace Trovano;

public sealed partial class InputBlocker
{
    const float BounceHeight = 100, BounceSeconds = 0.5f;

    void ShowFinger(Vector2 at)
    {
        if (tutorialFinger.Live is not { } finger) return;
        finger.Object.On = true;
        bounce?.Stop();
        bounce = Run(Bounce(finger, at));
    }

    void HideFinger()
    {
        bounce?.Stop();
        if (tutorialFinger.Alive) tutorialFinger.Object.On = false;
    }

    static Steps Bounce(UIRect finger, Vector2 at)
    {
        finger.AnchoredPosition = at;
        while (true)
        {
            yield return All(Auto.MoveToRect(finger, at + new Vector2(0, BounceHeight), BounceSeconds, Ease.CubeOut, unscaled: true));
            yield return All(Auto.MoveToRect(finger, at, BounceSeconds, Ease.CubeIn, unscaled: true));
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
