namespace Trovano;

/// <summary>
/// A line of a prop: its colours, a shape with its numbers, and where it goes, as in `"wood/woodLight box 1.5 0.1 1 at 0 2 0 turn 30"`. The
/// shape may also be another prop: `"use crate at 1 0 0"`.
/// </summary>
sealed class PropRow
{
    readonly Dictionary<string, Amount[]> told = [];

    public string[] Colours { get; private init; } = [];
    public string Shape { get; private init; } = "";

    /// <summary>The other prop that this row places here; null if it has a shape of its own.</summary>
    public string? Used { get; private init; }

    public Amount[] Numbers { get; private set; } = [];

    public bool Has(string option) => told.ContainsKey(option);

    /// <summary>The numbers after an option; empty if the row does not have it.</summary>
    public Amount[] this[string option] => told.GetValueOrDefault(option, []);

    [Example("wood box 1 1 1")]
    public static PropRow Parse(string text)
    {
        string[] words = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 2) throw new FormatException("a row starts with a colour and a shape, like \"wood box 1 1 1\", or with \"use\" and a prop");
        bool uses = words[0] == "use";
        if (!uses && !ShapeWords.All.ContainsKey(words[1]))
            throw new FormatException($"no shape \"{words[1]}\"{Nearest.Question(words[1], ShapeWords.All.Keys)}");
        var row = uses
            ? new PropRow { Used = words[1] }
            : new PropRow { Colours = words[0].Split('/'), Shape = words[1] };

        string? option = null;
        var numbers = new List<Amount>();
        foreach (string word in words.AsSpan(2))
        {
            if (Amount.TryParse(word, out var amount))
            {
                numbers.Add(amount);
                continue;
            }
            if (!PropOption.All.ContainsKey(word))
                throw new FormatException($"\"{word}\" says nothing about a shape{Nearest.Question(word, PropOption.All.Keys)}");
            row.Keep(option, numbers);
            option = word;
        }
        row.Keep(option, numbers);
        return row;
    }

    void Keep(string? option, List<Amount> numbers)
    {
        if (option is null) Numbers = MeasuresOfTheShape(numbers);
        else if (!told.TryAdd(option, PropOption.All[option].Take(option, numbers))) throw new FormatException($"\"{option}\" stands twice in this row");
        numbers.Clear();
    }

    Amount[] MeasuresOfTheShape(List<Amount> numbers)
    {
        if (Used is not null && numbers.Count > 0) throw new FormatException($"a prop is used as it is; did you mean \"use {Used} size {numbers[0].Least}\"?");
        if (!ShapeWords.ToldByPlaces.Contains(Shape))
            foreach (var number in numbers) number.Require($"a measure of a {Shape}", 0, Written.Usual);
        return [.. numbers];
    }
}
