/*
 * Spoils a copy of the content and checks that each mistake is reported with its place. The table
 * of slips tests single mistakes together with the advice given for them, while the last test
 * spoils properties mechanically and looks only at the form of the messages. Both go through
 * ProblemsWith, which writes the wrong text, runs the checks of both assemblies and puts the
 * correct text back. Two further tests restart the game on damaged files and look at what is left
 * to the player.
 */
using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Game.Tests.ContentFiles;

/// <summary>Puts wrong values into the game's files, one at a time.</summary>
public sealed class WrongValueTests : FreshGame
{
    /// <summary>
    /// Each name costs a check of the whole file by both assemblies, so this limits the time that a
    /// large file takes.
    /// </summary>
    const int MostNamesOfAFile = 40;

    /// <summary>
    /// Created before the constructor of the base class runs, so that the game starts on the copy.
    /// </summary>
    readonly CopiedContent content = new();

    public override void Dispose()
    {
        content.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Asks both assemblies, so a caller need not know which of them checks the file. The array is
    /// filled before the method returns, which ProblemsWith relies on: a lazy sequence would run
    /// the checks only after the correct text is back.
    /// </summary>
    static string[] Problems(string file) => [.. EveryFileTests.Programs.SelectMany(program => ContentChecks.Problems(program.Data.Assembly, file))];

    /// <summary>
    /// Returns the problems with a changed file. Check the correct file first, because some files are remembered as they were read the first time.
    /// </summary>
    string[] ProblemsWith(string file, string spoilt)
    {
        // Read before the file is overwritten, as this is the only copy of the text to put back.
        string right = Content.Text(file)!;
        content.Write(file, spoilt);
        string[] problems = Problems(file);
        // Without this the next slip in the same file would be added to this one.
        content.Write(file, right);
        return problems;
    }

    /// <summary>Each row has a file, a pattern for a correct value in it, the wrong value to put there, and a part of the expected message.</summary>
    const string SlipTable = """
        Animals/zebra.json | "seat": "[^ ]+ | "seat": "NaN | is no number
        Animals/zebra.json | "seat": "[^ ]+ | "seat": "50000 | did you mean 1000?
        Animals/zebra.json | "main", | "mian", | did you mean "Main"?
        Animals/zebra.json | "runLength": [0-9.]+ | "runLength": -3 | did you mean 0?
        Animals/zebra.json | "rideLength 2" | "rideLength 2,5" | did you mean 2.5?
        Animals/zebra.json | "voice": "[^"]+" | "voice": 7 | like "BarkLion 1.25 2"
        Bot/wishes.json | "Shutter" | "Shuter" | did you mean "Shutter"?
        Hats/Collection.json | "shape": "coralcrown" | "shape": "icecrown" | has the same shape
        Ostrix/Species.json | "spawnChance\b | "spawnChanse | did you mean "spawnChance"?
        Ostrix/Config/IapConfig.csv | price, | prize, | did you mean "price"?
        Ostrix/Config/IapConfig.csv | iap_goldfish | iap_goldfish_animal | means the goldfish and an animal
        Ostrix/Config/PvPAvatarData.csv | pvp_r450 | pvp_r250 | gives "avatar0030"
        Ostrix/Config/SubscribeRewardItemData.csv | heart,clubRevive | heart,clubRevife | did you mean "clubReviveEveryGame"?
        Ostrix/Config/OstrixLocalizationConfig.csv | payCancel | payCansel | "payCancelMessage" is missing
        People/rider.json | "skirt" | "shirt" | did you mean "skirt"?
        Places/Alpine/Place.json | use glint | use glimt | did you mean "glint"?
        Places/Alpine/Place.json | times 4 | times -4 | did you mean 1?
        Publisher/OnlineParameters.json | "revive_rw_times": 4 | "revive_rw_times": "4" | did you mean 4?
        Publisher/Online/Sales.json | , "iap_sale_feast" |  | the stall of the sale "iap_sale_feast" is missing
        Publisher/Online/WeeklyBuff.json | 10002 | 10006 | did you mean "10001"?
        Publisher/RedeemCodes.json | coinx500 | coins500 | did you mean "coinx500"?
        Run/Feel.json | "nearForce": [0-9.]+ | "nearForce": -9 | did you mean 0?
        Run/hints.json | "Ostrich" | "Ostrish" | did you mean "Ostrich"?
        Sound/Mixer.txt | sfxBusVol | sfxVol | did you mean "sfxBusVol"?
        Sound/Music/MusicZoo.txt | vol= | vul= | did you mean "vol"?
        Sound/Recipes/instruments.txt | dec= | dec=- | did you mean 0.001?
        Sound/Recipes/moods.txt | speed= | speed=x | is no number
        Starts/zoo.json | zebraUpgradeLevels | zebraUpgradeLevel | did you mean "zebraUpgradeLevels"?
        Texts/de/Shop.json | "shopCoins": | "shopCoins": "Geld", "shopCoins": | stands here again; it is in line 3 already
        Worlds/jungle/World.json | "Jungle" | "Jungel" | did you mean "Jungle"?
        Worlds/jungle/Zones/plain.json | "boar\b | "bear | no species of jungle "bear"; did you mean "boar"?
        Worlds/jungle/Zones/plain.json | "height": -0.25 | "height": 0.25 | only a wall rises
        Worlds/jungle/Zones/plain.json | \["giantBark"\] | [] | a wall needs "sides"
        Worlds/Savannah/World.json | "##\. | "## | like the others?
        Zoo/Parks.json | "cost": [0-9]+ | "cost": -5 | did you mean 0?
        Zoo/Themes/Snow.json | "bloomLight" | "water" | looks like water in every season
        Zoo/Themes/Snow.json | "62% #dfe9fb" | "62 #dfe9fb" | like "60% #f4f8ff"
        Zoo/Worlds.json | "level": 3 | "level": 9 | did you mean 5?
        Zoo/Worlds.json | zebra0 | zebar0 | did you mean "zebra0"?
        Zoo/Worlds.json | "colour": "jungle" | "colour": "jungel" | did you mean "jungle"?
        """;

    /// <summary>
    /// The cells are separated by " | ", so none of them can contain it. An empty third cell, as in
    /// the row for Sales.json, means that the matched text is just taken out.
    /// </summary>
    public static readonly TheoryData<string, string, string, string> Slips =
        [.. SlipTable.Split('\n').Select(static row => row.Split(" | ")).Select(static cells => (cells[0], cells[1], cells[2], cells[3]))];

    [Theory, MemberData(nameof(Slips))]
    public void A_slip_is_refused_with_its_line_and_what_was_meant(string file, string pattern, string slip, string told)
    {
        // This shows that the problem comes from the slip, and also meets the condition of
        // ProblemsWith that the correct file is checked first.
        Assert.Empty(Problems(file));
        string text = Content.Text(file)!;
        // Only the first match is changed. The pattern has to match: otherwise index and length
        // are 0, and the slip would go in at the start of the file.
        var right = Regex.Match(text, pattern);
        int line = text.AsSpan(0, right.Index).Count('\n') + 1;
        // Remove and Insert put the slip in as it stands, whereas Regex.Replace would give a
        // dollar sign in it a meaning.
        string[] problems = ProblemsWith(file, text.Remove(right.Index, right.Length).Insert(right.Index, slip));
        Assert.Contains(problems, problem => problem.Contains($"{file}:{line}: ") && problem.Contains(told));
    }

    [Fact]
    public void A_missing_file_is_named()
    {
        content.Remove("Sound/Mixer.txt");
        Assert.Contains(ContentChecks.Problems(typeof(Content).Assembly), static problem => problem.StartsWith("content/Sound/Mixer.txt: this file is missing"));
        // The second half looks at the running game, which has to go on with an empty table and
        // one logged error. That message names the table without its ending.
        content.Remove("Ostrix/Config/GiftsConfig.csv");
        Restart();
        Assert.Empty(ConfigTable.Rows("Ostrix/Config/GiftsConfig"));
        Assert.StartsWith("content/Ostrix/Config/GiftsConfig: this file is missing", Assert.Single(Log.FirstErrors));
    }

    /// <summary>The game reports the mistake to the developer and shows the other texts.</summary>
    [Theory]
    [InlineData("\"shopCoins\": \"Coins\", \"shopCoins\": \"Gold\", \"shopEnergy\": \"Energy\"", "Gold, Energy")]
    [InlineData("\"shopCoins\": \"Coins\", \"shopEnergy\": 7", "Coins, ")]
    [InlineData("\"shopCoins\": \"Coins\" \"shopEnergy\": \"Energy\"", "Coins, ")]
    public void A_slip_leaves_the_game_its_words(string words, string left)
    {
        // Of two entries with the same key the later one counts, so "Gold" wins over "Coins". A
        // number in place of a text leaves that text empty. After a missing comma the texts before
        // it are kept and the one behind it is empty.
        content.Write("Texts/en/Shop.json", $"{{ {words} }}");
        Restart();
        Assert.Equal(left, $"{Texts.Get("shopCoins")}, {Texts.Get("shopEnergy")}");
    }

    /// <summary>
    /// Finds the methods that carry an example and calls each with its own example, so an exception
    /// there fails the test. Only static methods are searched, and each has to accept the text as
    /// its single argument.
    /// </summary>
    [Fact]
    public void The_examples_that_are_held_up_to_a_writer_are_right_themselves()
    {
        var examples =
            from program in EveryFileTests.Programs
            from type in program.Data.Assembly.GetTypes()
            from parse in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            from example in parse.GetCustomAttributes<ExampleAttribute>()
            select (Parse: parse, example.Text);
        // Assert.All passes on an empty list, so without this line the test could succeed without
        // having tried anything.
        Assert.NotEmpty(examples);
        Assert.All(examples, static example => example.Parse.Invoke(null, [example.Text]));
    }

    /// <summary>Some of these values are valid. All others have to give an error that names the line.</summary>
    [Fact]
    public void No_check_breaks_off_over_an_empty_list_a_negative_number_or_an_unknown_word()
    {
        // Collected over all files, so that one run shows every check that breaks off.
        var broken = new List<string>();
        foreach (string file in Content.Matching("**.json").DistinctBy(KindOf).ToArray())
        {
            Assert.Empty(Problems(file));
            // A name that occurs several times is spoilt only at its first place. No problem at
            // all is accepted, but each one reported has to begin with the path and a line number
            // from 1 upwards.
            foreach (var (name, spoilt) in Spoil(Content.Text(file)!).DistinctBy(static one => one.Name).Take(MostNamesOfAFile))
                broken.AddRange(ProblemsWith(file, spoilt).Where(static problem => !Regex.IsMatch(problem, @"^content/\S+:[1-9]\d*: "))
                    .Select(problem => $"{name}: {problem}"));
        }
        Assert.True(broken.Count == 0, string.Join('\n', broken));
    }

    /// <summary>The kind of a file. Places, worlds, languages and species each have a folder with the same kinds of files.</summary>
    static string KindOf(string file) => file.Split('/') switch
    {
        ["Places" or "Worlds", _, var kind, ..] => kind,
        ["Animals" or "Texts", _, _] => file.Split('/')[0] + "/*",
        ["Animals" or "Lights" or "Particles" or "Names" or "People", ..] => Path.GetDirectoryName(file)!,
        _ => file,
    };

    /// <summary>
    /// Returns one text for each property, in which only that property's value is replaced. From {
    /// "a": [1, 2], "b": 3 } come { "a": [], "b": 3 } and { "a": [1, 2], "b": -7 }.
    /// </summary>
    static List<(string Name, string Spoilt)> Spoil(string text)
    {
        // The reader gives its positions in bytes, and a character beyond ASCII takes more than
        // one, so the text is cut as bytes and not as a string.
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        var all = new List<(string, string)>();
        while (reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName) continue;
            // The reader is a struct, so this is an independent copy. It can run past the value
            // while the first reader goes on into it and finds the properties inside.
            var value = reader;
            value.Read();
            // A list becomes empty and a string an unknown word. Everything else becomes -7,
            // including objects, true and false.
            string wrong = value.TokenType switch { JsonTokenType.StartArray => "[]", JsonTokenType.String => "\"x\"", _ => "-7" };
            int from = (int)value.TokenStartIndex;
            // Moves to the end of a list or an object, so that BytesConsumed is the position just
            // behind the whole value. On a plain value it does nothing.
            value.Skip();
            all.Add((reader.GetString()!, Encoding.UTF8.GetString(bytes[..from]) + wrong + Encoding.UTF8.GetString(bytes[(int)value.BytesConsumed..])));
        }
        return all;
    }
}
