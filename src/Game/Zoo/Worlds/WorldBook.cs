namespace Trovano;

/// <summary>Reads the worlds and the levels of their airships from content/Zoo/Worlds.json.</summary>
static class WorldBook
{
    sealed record Book(int[] Pieces, WorldPage[] Worlds);

    sealed record WorldPage(Area Area, string Colour, WorldLevel[] Levels, int[] MissionValue, int Crate, int Gift = 0, int Rounding = 5, float CostMultiplier = 1);

    /// <param name="Brings">The species that are new at this level.</param>
    /// <param name="GlobalNeeds">Amounts of the global edition, for needs of the same kind.</param>
    sealed record WorldLevel(GenusName[] Brings, int Cost = 0, UpgradeRequirement[]? Needs = null, UpgradeRequirement[]? GlobalNeeds = null);

    const int MostZones = 5;

    public static IEnumerable<WorldMeta> Read()
    {
        var book = Content.Read<Book>("Zoo/Worlds");
        return book.Worlds.Select(page => new WorldMeta
        {
            area = page.Area,
            worldColorString = page.Colour,
            costRoundingValue = page.Rounding,
            progressCostMultiplier = page.CostMultiplier,
            missionValue = page.MissionValue,
            crateValue = page.Crate,
            openingGift = page.Gift,
            shipLevelUpgrades = [.. page.Levels.Select((level, i) => new ShipLevelUpgrade
            {
                cost = level.Cost,
                requirements = level.Needs ?? [],
                includedAnimals = [.. page.Levels.Take(i + 1).SelectMany(static l => l.Brings)],
                includedLevelChunksPerZone = Enumerable.Repeat(book.Pieces[Math.Min(i, book.Pieces.Length - 1)], MostZones).ToArray(),
            })],
        });
    }

    public static IEnumerable<ShipUpgradeTermReplaceModel> GlobalAmounts() =>
        from page in Content.Read<Book>("Zoo/Worlds").Worlds
        from level in page.Levels.Index()
        from wanted in level.Item.GlobalNeeds ?? []
        select new ShipUpgradeTermReplaceModel(page.Area, level.Index, wanted);

    /// <summary>Saved numbers of worlds are places in this list, and a level after a world's first brings one species.</summary>
    [ContentCheck("Zoo/Worlds.json")]
    static void Check(string path)
    {
        var book = Content.Read<Book>(path);
        for (int i = 0; i < book.Worlds.Length; i++)
        {
            var page = book.Worlds[i];
            if ((int)page.Area != i) throw Content.Wrong(page, "area", $"{page.Area} is world {(int)page.Area}, not {i}");
            foreach (var level in page.Levels.Skip(1))
                if (level.Brings.Length != 1) throw Content.Wrong(level, "brings", "after the first, a level brings one species");
        }
    }
}
