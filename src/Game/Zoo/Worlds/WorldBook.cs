/*
 * Turns the pages of the worlds file into WorldMeta objects for WorldManager, joining each page
 * with the species that SpeciesFiles finds for its area. The smaller queries go back to the pages
 * themselves through PageOf, which uses an area's number as its index, so the pages must stand in
 * the order of Area. Check tests colours and animal ids by name.
 */
namespace Trovano;

/// <summary>Reads the worlds and the levels of their airships from content/Zoo/Worlds.json.</summary>
static class WorldBook
{
    sealed record Book([Filled, Between(1)] int[] Pieces, [Filled] WorldPage[] Worlds);

    sealed record WorldPage(
        Area Area, string Colour, string Icon, [Filled] WorldLevel[] Levels, [Filled, Large] int[] MissionValue,
        [Large] int Crate, [Large] int Gift = 0, [Large(1)] int Rounding = 5, float CostMultiplier = 1)
    {
        /// <summary>Species of other worlds that live here, too.</summary>
        public GenusName[] Guests { get; init; } = [];

        /// <summary>What the first ship must have reached before this world may open.</summary>
        public ShipStop? OpensAfter { get; init; }
    }

    /// <param name="GlobalNeeds">Amounts that replace those of the same kind in the global edition.</param>
    sealed record WorldLevel([Large] int Cost = 0, UpgradeRequirement[]? Needs = null, UpgradeRequirement[]? GlobalNeeds = null);

    /// <summary>
    /// Each level gets an array of this length, with the same number of pieces in every zone.
    /// </summary>
    const int MostZones = 5;

    /// <summary>
    /// The file is read at the call, but the worlds are built only while the result is enumerated,
    /// and anew each time.
    /// </summary>
    public static IEnumerable<WorldMeta> Read()
    {
        var book = Content.Read<Book>("Zoo/Worlds");
        return book.Worlds.Select(page => Read(page, book.Pieces));
    }

    static WorldMeta Read(WorldPage page, int[] pieces)
    {
        // Sorting by home level keeps the newest species last among the world's own. Levels count
        // from 1 but i from 0, so the third level (i = 2) takes species up to home level 3. Guests
        // follow at every level, from the first on. If Pieces is shorter than the levels, its last
        // entry serves the rest: with 3 entries, the fifth level uses the third.
        var species = SpeciesFiles.In(page.Area).OrderBy(static species => species.Home.Level).ToArray();
        return new()
        {
            area = page.Area,
            worldColorString = page.Colour,
            worldIconSprite = page.Icon,
            costRoundingValue = page.Rounding,
            progressCostMultiplier = page.CostMultiplier,
            missionValue = page.MissionValue,
            crateValue = page.Crate,
            openingGift = page.Gift,
            opensAfter = page.OpensAfter,
            shipLevelUpgrades = [.. page.Levels.Select((level, i) => new ShipLevelUpgrade
            {
                cost = level.Cost,
                requirements = level.Needs ?? [],
                includedAnimals = [.. species.Where(one => one.Home.Level <= i + 1).Select(static one => one.Genus), .. page.Guests],
                includedLevelChunksPerZone = Enumerable.Repeat(pieces[Math.Min(i, pieces.Length - 1)], MostZones).ToArray(),
            })],
        };
    }

    public static int LevelsOf(Area world) => PageOf(world).Levels.Length;

    /// <summary>
    /// Takes in species of all levels, unlike includedAnimals, which grows level by level.
    /// </summary>
    public static IEnumerable<GenusName> SpeciesIn(Area world) => SpeciesFiles.In(world).Select(static species => species.Genus).Concat(PageOf(world).Guests);

    /// <summary>The colours of all worlds, by their names in the palette.</summary>
    public static IEnumerable<string> Colours => Content.Read<Book>("Zoo/Worlds").Worlds.Select(static page => page.Colour);

    static WorldPage PageOf(Area world) => Content.Read<Book>("Zoo/Worlds").Worlds[(int)world];

    /// <summary>
    /// Gives one entry for each global need, with the level counted from 0; levels without any add
    /// nothing.
    /// </summary>
    public static IEnumerable<ShipUpgradeTermReplaceModel> GlobalAmounts() =>
        from page in Content.Read<Book>("Zoo/Worlds").Worlds
        from level in page.Levels.Index()
        from wanted in level.Item.GlobalNeeds ?? []
        select new ShipUpgradeTermReplaceModel(page.Area, level.Index, wanted);

    [ContentCheck("Zoo/Worlds.json")]
    static void Check(string path)
    {
        // An empty animal id is skipped below, since a requirement such as "TotalAnimalCount 12"
        // names no animal.
        var book = Content.Read<Book>(path);
        EveryWorld.Require(book, book.Worlds, static page => page.Area);
        foreach (var page in book.Worlds) Content.Require("colour", page.Colour, ColorPalette.Names, page);
        foreach (var level in book.Worlds.SelectMany(static page => page.Levels))
            foreach (var need in (UpgradeRequirement[])[.. level.Needs ?? [], .. level.GlobalNeeds ?? []])
                if (need.animalVariantId != "") Content.Require("animal", need.animalVariantId, AnimalLook.AllSkins, need);
    }
}
