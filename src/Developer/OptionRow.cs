using static Engine.Anchor;

namespace Trovano;

/// <summary>An option as the console shows it: a button, or the name beside a switch, a field with arrows, or the current value.</summary>
sealed class OptionRow
{
    const float Height = 60, ControlWidth = 290, ArrowSize = 52;

    readonly Action<Option, string?> tell;

    /// <summary>Updates the value that is shown.</summary>
    public Action Look { get; private set; } = static () => { };

    public Option Option { get; }
    public GameObject Object { get; }

    /// <param name="tell">Called after each press, with a text if something went wrong, or else with null.</param>
    public OptionRow(Option option, Action<Option, string?> tell)
    {
        (Option, this.tell) = (option, tell);
        Object = option.IsAction ? Press(option.Name, Hue.Green, Height, () => tell(option, option.Do()))
            : !option.CanSet ? Shown()
            : Beside(option.Kind == typeof(bool) ? Switch() : Field());
    }

    /// <summary>A button as wide as the list. It has a small margin, because the edge of the list would cut off its rim.</summary>
    internal static GameObject Press(string label, Hue hue, float height, Action press) =>
        Kit.Box(label).Sized(0, height).With(Kit.Button(label, hue, label, style: Theme.Label.At(24)).Fill(4, 2, 4, 4).OnClick(press));

    GameObject Beside(GameObject control) => Kit.Box(Option.Name).Sized(0, Height).With(
        Kit.Text("Name", Option.Name, Theme.Body.At(22), Left).Fill(0, 0, ControlWidth + 12, 0), control.At(Right, -4, 0));

    /// <summary>Shows a value that cannot be changed. It may have several lines.</summary>
    GameObject Shown()
    {
        var value = Kit.Text("Value", "", Theme.Small, TopLeft, wraps: true).And<FitSize>();
        Look = () => value.Get<Text>()!.Value = Option.Text;
        return Kit.Column(Option.Name, 2, TopLeft).And<FitSize>().With(Kit.Text("Name", Option.Name, Theme.Body.At(22), Left).Sized(0, 30), value);
    }

    GameObject Switch()
    {
        var toggle = Kit.Toggle("Value").Get<Toggle>()!;
        toggle.Changed.Add(on => tell(Option, Option.Take($"{on}")));
        Look = () => toggle.SetSilently(Option.Value is true);
        return toggle.Object;
    }

    GameObject Field()
    {
        bool hasSteps = Option.IsNumber || Option.Choices.Length > 0;
        var field = Kit.Field("Value").Get<TextField>()!;
        field.Finished.Add(text =>
        {
            if (text != Option.Text) tell(Option, Option.Take(text));
            field.SetSilently(Option.Text);
        });
        Look = () =>
        {
            if (UIEvents.Selected != field.Object) field.SetSilently(Option.Text);
        };
        float beside = hasSteps ? ArrowSize + 4 : 0;
        return Kit.Box("Control").Sized(ControlWidth, Height).With(
            field.Object.Fill(beside, 2, beside, 2),
            hasSteps ? Arrow("left", Left, -1) : null,
            hasSteps ? Arrow("right", Right, 1) : null);
    }

    GameObject Arrow(string icon, Anchor side, int way) =>
        Kit.RoundButton(icon, Hue.Blue, icon, ArrowSize).At(side).OnClick(() => tell(Option, Option.Step(way)));
}
