/*
 * Builds a toggle, a slider, a text field and a tab from panels, texts and icons. The first three
 * follow one order: make the child parts, hand them to the component that drives them, then give
 * it the starting value through SetSilently. A tab has no such component; its state is just which
 * of its two children is on.
 */
namespace Engine;

public static partial class Kit
{
    /// <summary>
    /// Both looks are complete and lie in the same place, each with its own knob: green with a tick
    /// at the right, grey with a cross at the left. The component gets both marks, so a change to
    /// one look usually needs its counterpart in the other.
    /// </summary>
    public static GameObject Toggle(string name, bool on = false)
    {
        var onMark = Panel("On", Look.Switch, Hue.Green).Fill().With(
            Panel("Knob", Look.Knob, Hue.Green).At(Anchor.Right, -2, 0, 54, 54).With(Icon("Mark", "check", 34).Tinted(Hue.Green.Bottom).At(Anchor.Centre)));
        var offMark = Panel("Off", Look.Switch, Hue.Grey).Fill().With(
            Panel("Knob", Look.Knob, Hue.Grey).At(Anchor.Left, 2, 0, 54, 54).With(Icon("Mark", "close", 34).Tinted(Colour.Hex("b3a3c0")).At(Anchor.Centre)));
        var toggle = TouchArea(name).Sized(112, 58).With(offMark, onMark);
        toggle.Add<Toggle>(t => (t.OnMark, t.OffMark) = (onMark, offMark)).SetSilently(on);
        return toggle;
    }

    public static GameObject Slider(string name, float value = 0, float min = 0, float max = 1)
    {
        // The negative inset lets the fill start 24 to the left of "Way", which is itself inset by
        // 27, so the colour begins 3 from the slider's left edge.
        var fill = Panel("Fill", Look.Filling, Hue.Blue).Fill(-24);
        var handle = Panel("Handle", Look.Knob, Hue.Blue).At(Anchor.Left, 0, 0, 54, 54)
            .With(Panel("Dot", Look.Filling, Hue.Blue).At(Anchor.Centre, 0, 0, 20, 20));
        handle.Rect.Pivot = new(0.5f);
        // "Way" is inset by 27 at each side, half the handle's width of 54. As the handle's pivot
        // is its middle, it can stand at either end of "Way" without leaving the slider. At the
        // width of 260, 206 remain for its travel.
        var slider = TouchArea(name).Sized(260, 54).With(
            Panel("Groove", Look.Groove).Wide(Anchor.Left, 0, 22),
            Box("Way").Fill(27, 19, 27, 19).With(fill, handle));
        // The range is set before the value, so that SetSilently finds the limits and parts in
        // place.
        slider.Add<Slider>(s => (s.Min, s.Max, s.Fill, s.Handle) = (min, max, fill.Rect, handle.Rect)).SetSilently(value);
        return slider;
    }

    public static GameObject Field(string name, string hint = "", string value = "")
    {
        var label = Text("Text", value, Theme.Body, Anchor.Left).Fill(20, 0, 20, 0);
        var hintText = Text("Hint", hint, Theme.Body.In(Theme.QuietInk), Anchor.Left).Fill(20, 0, 20, 0);
        var caret = Panel("Caret", Look.Plain, radius: 1.5f).Tinted(Theme.Ink).At(Anchor.Left, 0, 0, 3, 32).Hidden();
        var marking = Panel("Marking", Look.Plain, radius: 8).Tinted(Hue.Blue.Top.WithAlpha(0.5f)).Sized(0, 44).Hidden();
        // The marking and the caret are children of the label, so their positions are relative to
        // the text's box, not to the field with its inset of 20.
        var field = Panel(name, Look.Field).And<ReadsInOrder>().Sized(260, 62).With(hintText, label.With(marking, caret));
        field.Add<TextField>(f => (f.Label, f.Hint, f.Caret, f.Marking) = (label.Get<Text>()!, hintText.Get<Text>(), caret.Rect, marking.Rect))
            .SetSilently(value);
        return field;
    }

    /// <summary>
    /// A tab with two children, "Selected" and "Unselected", of which only one is shown at a time. Only the unselected one is a button.
    /// </summary>
    public static GameObject Tab(string name, string label, bool selected = false)
    {
        var picked = Panel("Selected", Look.PickedTab).Fill().With(Text("Text", label, Theme.Head.At(30)).Fill(10, -4, 10, 4));
        var other = Panel("Unselected", Look.Tab).Fill().And<Button>().Turns()
            .With(Text("Text", label, Theme.Head.At(26).In(Colour.Hex("7b4f2c"))).Fill(10, 6, 10, 0));
        (picked.On, other.On) = (selected, !selected);
        // The box has no size of its own and both children fill it, so the caller must give it
        // one. To change the selection later, switch both children together.
        return Box(name).With(other, picked);
    }

    /// <summary>Colours a sign, or tints an icon, a text or a panel.</summary>
    public static GameObject Tinted(this GameObject o, Colour colour) => o.Set<Graphic>(g => g.Colour = colour);
}
