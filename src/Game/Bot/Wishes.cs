namespace Trovano;

/// <summary>What the bot likes to tap, by parts of the names of buttons and of what they stand on.</summary>
sealed record Wishes
{
    /// <summary>Liking of a button that no row speaks of.</summary>
    public float Others { get; init; } = 1;

    public Wish[] Buttons { get; init; } = [];

    public sealed record Wish
    {
        public string Name { get; init; } = "";
        [Between(0, 10)] public float Liking { get; init; }
    }

    [ContentCheck("Bot/wishes.json")]
    static void Check(string file) => Content.Read<Wishes>(file);

    public float For(GameObject button)
    {
        for (var o = button; o is not null; o = o.Parent)
            foreach (var wish in Buttons)
                if (o.Name.Contains(wish.Name, StringComparison.OrdinalIgnoreCase)) return wish.Liking;
        return Others;
    }
}
