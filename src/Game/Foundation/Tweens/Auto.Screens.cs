using static Engine.Waits;

namespace Trovano;

public static partial class Auto
{
    public static Steps MoveToRect(UIRect what, Vector2 target, float duration, Easing easing = default, bool unscaled = false)
    {
        var start = what.AnchoredPosition;
        for (var time = new TweenTime(duration, easing, unscaled); time.Next();)
        {
            what.AnchoredPosition = start + (target - start) * time.Part;
            yield return NextFrame;
        }
        what.AnchoredPosition = target;
    }

    /// <summary>Scrolls to a position: 0 is the left or lower end, 1 the right or upper one.</summary>
    public static Steps MoveTo(ScrollView what, float target, float duration, Easing easing = default, bool unscaled = false, bool horizontal = false)
    {
        float start = horizontal ? what.HorizontalPosition : what.VerticalPosition;
        for (var time = new TweenTime(duration, easing, unscaled); time.Next();)
        {
            Scroll(what, start + (target - start) * time.Part, horizontal);
            yield return NextFrame;
        }
        Scroll(what, target, horizontal);
    }

    static void Scroll(ScrollView what, float position, bool horizontal)
    {
        if (horizontal) what.HorizontalPosition = position;
        else what.VerticalPosition = position;
    }

    public static Steps ColorTo(Graphic what, Colour target, float duration, Easing easing = default, bool unscaled = false) =>
        Colours(what, null, target, duration, easing, unscaled);

    /// <summary>Shows this colour now and fades back to the previous one.</summary>
    public static Steps ColorFrom(Graphic what, Colour start, float duration, Easing easing = default, bool unscaled = false) =>
        Colours(what, start, null, duration, easing, unscaled);

    // Null stands for the colour that the graphic has when the routine begins.
    static Steps Colours(Graphic what, Colour? from, Colour? to, float duration, Easing easing, bool unscaled)
    {
        var (start, target) = (from ?? what.Colour, to ?? what.Colour);
        for (var time = new TweenTime(duration, easing, unscaled); time.Next();)
        {
            what.Colour = Colour.Lerp(start, target, time.LimitedPart);
            yield return NextFrame;
        }
        what.Colour = target;
    }

    /// <summary>Lets a bar fill this part of its parent's width; 1 is all of it.</summary>
    public static void SetProgress(UIRect fillTransform, float perc)
    {
        fillTransform.AnchorMax = new(perc, 1);
        fillTransform.OffsetMin = fillTransform.OffsetMax = Vector2.Zero;
    }
}
