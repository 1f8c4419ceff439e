namespace Trovano;

/// <summary>What the bot likes to tap whatever its errand, by the names of buttons and of what they stand on.</summary>
sealed record Wishes
{
    /// <summary>Liking of a button that no row speaks of.</summary>
    public float Others { get; init; } = 1;

    /// <summary>Seconds for which it looks at a screen that has just come up, and states of the HUD that are worth a longer look.</summary>
    public float Glance { get; init; }
    public Dictionary<string, float> Looks { get; init; } = [];

    public Row[] Buttons { get; init; } = [];

    public sealed record Row
    {
        [Filled] public string[] Names { get; init; } = [];
        [Between(0, 100)] public float Liking { get; init; }

        public IEnumerable<Wish> Wishes => Names.Select(name => new Wish(name, Liking));
    }

    Wish[] InOrder => field ??= [.. Buttons.SelectMany(static row => row.Wishes)];

    [ContentCheck("Bot/wishes.json")]
    static void Check(string file)
    {
        var wishes = Content.Read<Wishes>(file);
        var names = CodeWords.Of(typeof(Wishes).Assembly);
        foreach (string state in wishes.Looks.Keys) Content.Require("state of the HUD", state, names, wishes.Looks);
        foreach (var row in wishes.Buttons)
            foreach (string name in row.Names.SelectMany(static names => names.Split('/'))) Content.Require("button or screen", name, names, row);
    }

    /// <summary>What the file never taps stays untouched, whatever the errand; else the errand knows best.</summary>
    public float For(GameObject control, Errand errand)
    {
        float usual = InOrder.FirstOrDefault(wish => wish.Fits(control))?.Liking ?? Others;
        return usual == 0 ? 0 : errand.Way.FirstOrDefault(wish => wish.Fits(control))?.Liking ?? usual;
    }
}
