namespace Trovano;

/// <summary>What the bot likes to tap during every errand, by the names of buttons and their parents.</summary>
sealed record Wishes
{
    /// <summary>The liking of buttons that no row names.</summary>
    public float Others { get; init; } = 1;

    /// <summary>How many seconds the bot looks at a new screen, and which states of the HUD it looks at for longer.</summary>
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

    /// <summary>
    /// How much the bot likes a control during this errand. A control with the liking 0 in the file is never tapped; otherwise the errand's own
    /// liking comes first.
    /// </summary>
    public float For(GameObject control, Errand errand)
    {
        float usual = InOrder.FirstOrDefault(wish => wish.Fits(control))?.Liking ?? Others;
        return usual == 0 ? 0 : errand.Way.FirstOrDefault(wish => wish.Fits(control))?.Liking ?? usual;
    }
}
