/*
 * Reads the chain's worlds, rewards and prices from content and lays them out as one flat run of
 * nodes. Read loads the record, and Nodes expands each world through Of, then attaches price,
 * missions and pen levels by the node's place in its world. Check runs the same Of over a content
 * file, so prices are counted against the very order that the game will use.
 */
namespace Trovano;

/// <summary>The progression chain as described by its file.</summary>
sealed record ChainPlan
{
    const string File = "Progression/Chain";

    public sealed record Land([Filled] GenusName[] First, GenusName[] Then, [Filled, Large(0)] int[] Prices,
        Area Area, [Between(0, 99)] int Missions, [Between(0, 99)] int Pens);

    [Filled] public required Land[] Worlds { get; init; }
    [Between(0, 1)] public float Crate { get; init; }
    [Filled] public required float[] Mission { get; init; }

    public static ChainPlan Read() => Content.Read<ChainPlan>(File);

    /// <summary>
    /// A place past the last price takes the last price again, so a list that is too short would
    /// pass unnoticed here; Check is what demands an exact count.
    /// </summary>
    public ProgressionNode[] Nodes => [.. Worlds.SelectMany(static land => Of(land)
        .Select((node, place) => node with { Price = land.Prices[Math.Min(place, land.Prices.Length - 1)], Missions = land.Missions, PenLevels = land.Pens }))];

    /// <summary>The nodes of a world. Rare skins come right after the first species, after every two more species, and at the end.</summary>
    static IEnumerable<ProgressionNode> Of(Land land)
    {
        yield return new(land.Area, ProgressionNode.World, land.First);
        yield return new(land.Area, ProgressionNode.Skins, land.First);
        // Three later species come in chunks of two and one, which gives 2 + 3 + 2 = 7 nodes and
        // calls for as many prices.
        foreach (var pair in land.Then.Chunk(2))
        {
            foreach (var species in pair) yield return new(land.Area, ProgressionNode.Species, [species]);
            yield return new(land.Area, ProgressionNode.Skins, pair);
        }
    }

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        foreach (var land in Content.Read<ChainPlan>(path).Worlds)
        {
            string[] known = [.. SpeciesFiles.In(land.Area).Select(static one => one.Genus.Name)];
            foreach (var species in land.First.Concat(land.Then)) Content.Require($"species of {land.Area}", species.Name, known, land);
            if (Of(land).Count() is var nodes && nodes != land.Prices.Length)
                throw Content.Wrong(land, "prices", $"there are {land.Prices.Length} prices; did you mean {nodes}, one for each node?");
        }
    }
}
