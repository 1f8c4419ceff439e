namespace Trovano;

/// <summary>What the bot likes to tap, by the names of buttons and of what they stand on.</summary>
sealed record Wishes
{
    /// <summary>Liking of a button that no row speaks of.</summary>
    public float Others { get; init; } = 1;

    /// <summary>Seconds for which it looks at a screen that has just come up, and states of the HUD that are worth a longer look.</summary>
    public float Glance { get; init; }
    public Dictionary<string, float> Looks { get; init; } = [];

    public Wish[] Buttons { get; init; } = [];

    public sealed record Wish
    {
        /// <summary>A button, or all that stands on an object of this name.</summary>
        [Filled] public string[] Names { get; init; } = [];

        /// <summary>Only for buttons that stand somewhere on this.</summary>
        public string? On { get; init; }

        /// <summary>Only during these; always if there are none.</summary>
        public Errand[] During { get; init; } = [];

        [Between(0, 100)] public float Liking { get; init; }

        public bool Fits(GameObject button, Errand errand) =>
            (During.Length == 0 || During.Contains(errand)) && Names.Any(name => Is(button, name)) && (On is null || Is(button, On));

        static bool Is(GameObject? o, string name) => o is not null && (o.Name.Replace("(Clone)", "") == name || Is(o.Parent, name));
    }

    [ContentCheck("Bot/wishes.json")]
    static void Check(string file)
    {
        var wishes = Content.Read<Wishes>(file);
        var names = CodeWords.Of(typeof(Wishes).Assembly);
        foreach (string state in wishes.Looks.Keys) Content.Require("state of the HUD", state, names, wishes.Looks);
        foreach (var wish in wishes.Buttons)
            foreach (string name in wish.Names.Append(wish.On).OfType<string>()) Content.Require("button or screen", name, names, wish);
    }

    public float For(GameObject button, Errand errand) => Buttons.FirstOrDefault(wish => wish.Fits(button, errand))?.Liking ?? Others;
}
