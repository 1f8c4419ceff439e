namespace Trovano;

/// <summary>The animals on the stage of a membership.</summary>
sealed record ClubStar(string Name, (string Species, string Skin)[] Animals, Func<GameObject> Build)
{
    static readonly ClubStar[] all =
    [
        new("unicorn", [("horse", "unicorn")], static () => PodiumCast.Of(AnimalLook.Build("horse", "unicorn"))),
        // Two babies, because this card brings a second nest.
        new("weeklycard", [("zebra", "zebra0"), ("giraffe", "giraffe0")],
            static () => PodiumCast.Pair(AnimalLook.BuildBaby("zebra"), AnimalLook.BuildBaby("giraffe"), ShipParts.Prop("nestPen"))),
        new("tamer", [("lion", "lion0")], static () => PodiumCast.Of(AnimalLook.Build("lion", "lion0"))),
    ];

    /// <summary>Finds the animals by the name in the catalogue; the first ones if there is no such name.</summary>
    public static ClubStar Of(string uiAction) => Array.Find(all, star => star.Name == uiAction) ?? all[0];

    public Task Prepare() => Task.WhenAll(Animals.Select(static animal => AnimalLook.Prepare(animal.Species, animal.Skin)));
}
