using System.Collections.Frozen;

namespace Trovano;

/// <summary>A word that may follow the shape in a row: how many numbers it takes, and how large they may be.</summary>
sealed record PropOption(int[] Counts, double Least = 0, double Most = Written.Usual)
{
    static readonly PropOption bare = new([0]), measure = new([1]), bend = new([1], -Written.Usual), count = new([1], 1);
    static readonly PropOption factors = new([1, 3]), way = new([1, 3], -Written.Usual);

    public static readonly FrozenDictionary<string, PropOption> All = new Dictionary<string, PropOption>
    {
        ["at"] = way, ["turn"] = way, ["size"] = factors, ["shade"] = factors,
        ["times"] = count, ["ring"] = count, ["parts"] = count, ["variant"] = measure,
        ["row"] = new([4], -Written.Usual),
        ["both"] = bare, ["corners"] = bare, ["near"] = bare, ["along"] = bare, ["fromLip"] = bare,
        ["cut"] = measure, ["taper"] = measure, ["round"] = new([0, 1]), ["sway"] = measure, ["thick"] = measure,
        ["sag"] = bend, ["lean"] = bend,
    }.ToFrozenDictionary();

    public Amount[] Take(string name, List<Amount> numbers)
    {
        if (!Counts.Contains(numbers.Count)) throw new FormatException($"\"{name}\" has {numbers.Count} numbers; did you mean {string.Join(" or ", Counts)}?");
        foreach (var number in numbers) number.Require(name, Least, Most);
        // The first number of a row is how many stand in it. The others are the step from one to the next.
        if (name == "row") numbers[0].Require("the count of a row", count.Least, count.Most);
        return [.. numbers];
    }
}
