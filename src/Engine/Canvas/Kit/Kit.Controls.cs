namespace Engine;

public static partial class Kit
{
    public static GameObject Toggle(string name, bool on = false)
    {
        var onMark = Panel("On", Look.Switch, Hue.Green, 29).Fill().With(Panel("Knob", Look.Knob).At(Anchor.Right, -2, 0, 54, 54).With(Icon("Mark", "check", 34).At(Anchor.Centre)));
        var offMark = Panel("Off", Look.Switch, Hue.Grey, 29).Fill().With(Panel("Knob", Look.Knob).At(Anchor.Left, 2, 0, 54, 54).With(Icon("Mark", "close", 34).At(Anchor.Centre)));
        var toggle = TouchArea(name).Sized(112, 58).With(offMark, onMark);
        toggle.Add<Toggle>(t => (t.OnMark, t.OffMark) = (onMark, offMark)).SetSilently(on);
        return toggle;
    }

    public static GameObject Slider(string name, float value = 0, float min = 0, float max = 1)
    {
        var fill = Panel("Fill", Look.Filling, Hue.Blue).Fill();
        var handle = Panel("Handle", Look.Knob, Hue.Blue).At(Anchor.Left, 0, 0, 54, 54);
        handle.Rect.Pivot = new(0.5f);
        var slider = TouchArea(name).Sized(260, 54).With(
            Panel("Groove", Look.Groove).Wide(Anchor.Left, 0, 22),
            Box("Way").Fill(27, 19, 27, 19).With(fill, handle));
        slider.Add<Slider>(s => (s.Min, s.Max, s.Fill, s.Handle) = (min, max, fill.Rect, handle.Rect)).SetSilently(value);
        return slider;
    }

    public static GameObject Field(string name, string hint = "", string value = "")
    {
        var label = Text("Text", value, Theme.Body, Anchor.Left).Fill(20, 0, 20, 0);
        var hintText = Text("Hint", hint, Theme.Body.In(Theme.QuietInk), Anchor.Left).Fill(20, 0, 20, 0);
        var field = Panel(name, Look.Field).Sized(260, 62).With(hintText, label);
        field.Add<TextField>(f => (f.Label, f.Hint) = (label.Get<Text>()!, hintText.Get<Text>())).SetSilently(value);
        return field;
    }
}
