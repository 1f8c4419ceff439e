namespace Engine;

public static partial class Kit
{
    /// <summary>
    /// An enamel button. Its child "Face" sinks when it is pressed and holds those of "Icon", "Label" and "Sub" that are asked for.
    /// The hue has a meaning: green starts, buys and takes; gold is for tickets and money; violet is free for a video; blue is for neutral tools.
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

    /// <summary>A red cross at the upper right corner of a panel.</summary>
    public static GameObject CloseButton() =>
        RoundButton("Close", Hue.Red, "close", 70).SaysNo().At(Anchor.TopRight, 12, 22);

    extension(GameObject button)
    {
        /// <summary>The button's text, and the smaller one below it.</summary>
        public Text Label => button.Find("Face/Label")!.Get<Text>()!;
        public Text Sub => button.Find("Face/Sub")!.Get<Text>()!;

        /// <summary>Gives the button the white rim of a screen's main button.</summary>
        public GameObject Main() => button.Set<Panel>(p => p.Look = Look.MainButtonBody);

        /// <summary>
        /// Marks a button that costs something the player has earned. The keys don't begin there, and presses count only once he has had time to see
        /// it.
        /// </summary>
        public GameObject Spends() => button.Set<Button>(static b => b.ByKeys = ByKeys.Spends);

        /// <summary>Marks a button that closes or declines.</summary>
        public GameObject SaysNo() => button.Set<Button>(static b => b.ByKeys = ByKeys.SaysNo);

        /// <summary>Marks a button that shows another page in the same place.</summary>
        public GameObject Turns() => button.Set<Button>(static b => b.ByKeys = ByKeys.Turns);

        /// <summary>Marks a button that gives something up or leads out of the game.</summary>
        public GameObject Leaves() => button.Set<Button>(static b => b.ByKeys = ByKeys.Leaves);

        /// <summary>
        /// Marks a button that ends its screen for good, such as the one for a new ride. Presses count only once the player has had time to see it.
        /// </summary>
        public GameObject OnlyOnceSeen() => button.Set<Button>(static b => b.OnlyOnceSeen = true);

        /// <summary>Marks a button that comes up after a ride: the hand that steered must have rested for a whole second.</summary>
        public GameObject AfterRide() => button.Set<Button>(static b => b.RestSeconds = 1);

        /// <summary>The keys begin at this control, unless the screen has a main button.</summary>
        public GameObject ComesFirst() => button.Set<Selectable>(static b => b.IsFirst = true);

        /// <summary>Calls a method of a node: `Kit.CloseButton().OnClick(screen, static s => s.Close())`.</summary>
        public GameObject OnClick<T>(T on, Action<T> call) where T : Node
        {
            button.GetOrAdd<Button>().Click.Add(on, call);
            return button;
        }

        /// <summary>Calls a method: `Kit.CloseButton().OnClick(screen.Close)`.</summary>
        public GameObject OnClick(Action call)
        {
            button.GetOrAdd<Button>().Click.Add(call);
            return button;
        }
    }
}
