namespace Engine;

public static partial class Kit
{
    /// <summary>
    /// An enamel button. "Face" sinks when it is pressed and holds "Icon", "Label" and "Sub", as far as they are asked for.
    /// Green goes, buys and takes; gold is for tickets and money; violet is free for a video; blue are neutral tools.
    /// </summary>
    public static GameObject Button(string name, Hue hue, string? label = null, string? icon = null, string? sub = null, TextStyle? style = null)
    {
        style ??= Theme.Label;
        var face = Panel("Face", Look.ButtonFace, hue).Fill(bottom: Looks.ButtonEdge).And<ButtonContent>().With(
            icon is null ? null : Icon("Icon", icon),
            label is null ? null : Text("Label", label, style),
            sub is null ? null : Text("Sub", sub, Theme.Number.At(Math.Clamp(style.Size * 0.52f, 20, 25))));
        var button = Panel(name, Look.ButtonBody, hue).With(face);
        button.Add<ButtonLook>(l => l.Face = face.Rect).Hue = hue;
        button.Add<Button>();
        return button;
    }

    /// <summary>A button with nothing but a picture.</summary>
    public static GameObject RoundButton(string name, Hue hue, string icon, float size = 76) =>
        Button(name, hue, icon: icon).Sized(size, size);

    /// <summary>Hangs at the upper right corner of a panel.</summary>
    public static GameObject CloseButton() =>
        RoundButton("Close", Hue.Red, "close", 70).SaysNo().At(Anchor.TopRight, 12, 22);

    extension(GameObject button)
    {
        /// <summary>Its words, and the smaller ones below them.</summary>
        public Text Label => button.Find("Face/Label")!.Get<Text>()!;
        public Text Sub => button.Find("Face/Sub")!.Get<Text>()!;

        /// <summary>The white rim that makes a button the main one of its screen.</summary>
        public GameObject Main() => button.Set<Panel>(p => p.Look = Look.MainButtonBody);

        /// <summary>A press costs something that was earned.</summary>
        public GameObject Spends() => button.Set<Button>(static b => b.ByKeys = ByKeys.Spends);

        /// <summary>It closes or declines.</summary>
        public GameObject SaysNo() => button.Set<Button>(static b => b.ByKeys = ByKeys.SaysNo);

        /// <summary>It leads to another page in the same place.</summary>
        public GameObject Turns() => button.Set<Button>(static b => b.ByKeys = ByKeys.Turns);

        /// <summary>It gives something up, or leads out of the game.</summary>
        public GameObject Leaves() => button.Set<Button>(static b => b.ByKeys = ByKeys.Leaves);

        /// <summary>Keys begin here, unless the screen has a main button.</summary>
        public GameObject ComesFirst() => button.Set<Selectable>(static b => b.IsFirst = true);

        /// <summary>`Kit.CloseButton().OnClick(screen, static s => s.Close())`</summary>
        public GameObject OnClick<T>(T on, Action<T> call) where T : Node
        {
            button.GetOrAdd<Button>().Click.Add(on, call);
            return button;
        }

        /// <summary>For a method of a component: `Kit.CloseButton().OnClick(screen.Close)`.</summary>
        public GameObject OnClick(Action call)
        {
            button.GetOrAdd<Button>().Click.Add(call);
            return button;
        }
    }
}
