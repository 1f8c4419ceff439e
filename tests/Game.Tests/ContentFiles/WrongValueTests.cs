using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Game.Tests.ContentFiles;

/// <summary>Spoils the shipped files, one value at a time.</summary>
public sealed class WrongValueTests : FreshGame, IDisposable
{
    const int MostNamesOfAFile = 40;

    readonly CopiedContent content = new();

    public void Dispose() => content.Dispose();

    static string[] Problems(string file) => [.. EveryFileTests.Programs.SelectMany(program => ContentChecks.Problems(program.Data.Assembly, file))];

    /// <summary>Ask for the problems of the right file first: some files are remembered as they were read the first time.</summary>
    string[] ProblemsWith(string file, string spoilt)
    {
        string right = Content.Text(file)!;
        content.Write(file, spoilt);
        string[] problems = Problems(file);
        content.Write(file, right);
        return problems;
    }

    [Theory]
    [InlineData("Animals/zebra.json", "\"seat\": \"[^ ]+", "\"seat\": \"NaN", "is no number")]
    [InlineData("Animals/zebra.json", "\"main\",", "\"mian\",", "did you mean \"Main\"?")]
    [InlineData("Animals/zebra.json", "\"runLength\": [0-9.]+", "\"runLength\": -3", "did you mean 0?")]
    [InlineData("Animals/zebra.json", "\"rideLength 2\"", "\"rideLength 2,5\"", "did you mean 2.5?")]
    [InlineData("Ostrix/Species.json", "\"spawnChance ", "\"spawnChanse ", "did you mean \"spawnChance\"?")]
    [InlineData("Ostrix/Config/IapConfig.csv", "price,", "prize,", "did you mean \"price\"?")]
    [InlineData("Zoo/Worlds.json", "zebra0", "zebar0", "did you mean \"zebra0\"?")]
    [InlineData("Run/hints.json", "\"Ostrich\"", "\"Ostrish\"", "did you mean \"Ostrich\"?")]
    [InlineData("Worlds/jungle/World.json", "\"Jungle\"", "\"Jungel\"", "did you mean \"Jungle\"?")]
    [InlineData("Worlds/jungle/Zones/plain.json", "\"boar ", "\"bear ", "no species of jungle \"bear\"; did you mean \"boar\"?")]
    [InlineData("Worlds/Savannah/World.json", "\"##\\.", "\"##", "like the others?")]
    [InlineData("Sound/Recipes/moods.txt", "speed=", "speed=x", "is no number")]
    public void A_slip_is_refused_with_its_line_and_what_was_meant(string file, string pattern, string slip, string told)
    {
        Assert.Empty(Problems(file));
        string text = Content.Text(file)!;
        var right = Regex.Match(text, pattern);
        int line = text.AsSpan(0, right.Index).Count('\n') + 1;
        string[] problems = ProblemsWith(file, text.Remove(right.Index, right.Length).Insert(right.Index, slip));
        Assert.Contains(problems, problem => problem.Contains($"{file}:{line}: ") && problem.Contains(told));
    }

    /// <summary>Some of these values make sense. Those that do not must never end in an error without a line.</summary>
    [Fact]
    public void No_check_breaks_off_over_an_empty_list_a_negative_number_or_an_unknown_word()
    {
        var broken = new List<string>();
        foreach (string file in Content.Matching("**.json").DistinctBy(KindOf).ToArray())
        {
            Assert.Empty(Problems(file));
            foreach (var (name, spoilt) in Spoil(Content.Text(file)!).DistinctBy(static one => one.Name).Take(MostNamesOfAFile))
                broken.AddRange(ProblemsWith(file, spoilt).Where(static problem => !Regex.IsMatch(problem, @"^content/\S+:[1-9]\d*: ")).Select(problem => $"{name}: {problem}"));
        }
        Assert.True(broken.Count == 0, string.Join('\n', broken));
    }

    /// <summary>Places, worlds, languages and species each have a folder with the same kinds of files.</summary>
    static string KindOf(string file) => file.Split('/') switch
    {
        ["Places" or "Worlds", _, var kind, ..] => kind,
        ["Animals" or "Texts", _, _] => file.Split('/')[0] + "/*",
        ["Animals" or "Lights" or "Particles" or "Names" or "People", ..] => Path.GetDirectoryName(file)!,
        _ => file,
    };

    static List<(string Name, string Spoilt)> Spoil(string text)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        var all = new List<(string, string)>();
        while (reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName) continue;
            var value = reader;
            value.Read();
            string wrong = value.TokenType switch { JsonTokenType.StartArray => "[]", JsonTokenType.String => "\"x\"", _ => "-7" };
            int from = (int)value.TokenStartIndex;
            value.Skip();
            all.Add((reader.GetString()!, Encoding.UTF8.GetString(bytes[..from]) + wrong + Encoding.UTF8.GetString(bytes[(int)value.BytesConsumed..])));
        }
        return all;
    }
}
