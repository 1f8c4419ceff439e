/*
 * Checks how Content fills records from JSON and CSV files, and how its errors name the file, the
 * line and the nearest right value. Content.Folder is static, so the constructor points it at a
 * new temporary folder and Dispose puts the old one back; a test running beside these and using
 * Content would see the wrong folder. Every test writes its own files with Write and then reads
 * them into Species, whose members cover the kinds of value that can stand in a file.
 */
namespace Engine.Tests.ContentFiles;

public sealed class ContentTests : IDisposable
{
    enum Food { Grass, Leaves, Meat }

    sealed record Ring(float At, float Width)
    {
        /// <summary>
        /// Splits at single spaces, so exactly two parts must come out and both must be numbers:
        /// "0.5 1.2" gives At 0.5 and Width 1.2, while "1" or two spaces in a row throw. The text
        /// of the exception reaches the reader of the file, as a case of the theory below expects.
        /// </summary>
        public static Ring Parse(string text) => text.Split(' ') is [var at, var width] && float.TryParse(at, out float a) && float.TryParse(width, out float w)
            ? new(a, w)
            : throw new FormatException($"\"{text}\" is no ring; write it like \"0.5 1.2\"");
    }

    /// <summary>
    /// Speed has no default, so a file without it is refused; Eats may be left out and is then
    /// Grass.
    /// </summary>
    sealed record Species(string Name, [Between(1, 60)] float Speed, Food Eats = Food.Grass)
    {
        public Ring[] Body = [];
        public Dictionary<string, Vector3> Joints = [];
        public Colour? Mane { get; init; }
        public string[] Friends = [];
        /// <summary>
        /// Carries no range of its own, yet -4 is refused with "goes from 0 to 1000", so that range
        /// holds for a number without an attribute.
        /// </summary>
        public int Legs = 4;
        /// <summary>
        /// Signed opens the range downwards: -4 passes here, and 5000 is refused against -1000 to
        /// 1000.
        /// </summary>
        [Signed] public float[] Leaning = [];
        public bool Wild { get; init; }
    }

    /// <summary>
    /// Field initialisers run before the constructor's body, so this keeps the folder that was set
    /// before the test changes it.
    /// </summary>
    readonly string before = Content.Folder;
    readonly string folder = Directory.CreateTempSubdirectory("content").FullName;

    public ContentTests()
    {
        // The inner folder has to be called "content", because the expected messages begin with
        // that name.
        Content.Folder = Path.Combine(folder, "content");
        Directory.CreateDirectory(Path.Combine(Content.Folder, "Animals"));
    }

    public void Dispose()
    {
        Content.Folder = before;
        // Deletes recursively, since the test's files are still inside.
        Directory.Delete(folder, true);
    }

    void Write(string file, string text) => File.WriteAllText(Path.Combine(Content.Folder, file), text);

    [Fact]
    public void A_file_can_be_like_another_and_tell_only_what_is_different()
    {
        Write("Animals/bear.json", """{ "name": "Bear", "speed": 20, "eats": "meat", "joints": { "neck": "0 1 1", "hips": "0 1 0" }, "friends": ["fox"] }""");
        // Panda takes speed and food from the bear. Joints are merged by name, so "neck" is
        // replaced and "hips" stays, whereas a list replaces the older one as a whole: the empty
        // "friends" leaves no fox.
        Write("Animals/panda.json", """{ "like": "bear", "name": "Panda", "joints": { "neck": "0 2 2" }, "friends": [] }""");
        var panda = Content.Read<Species>("Animals/panda");
        Assert.Equal(("Panda", 20f, Food.Meat), (panda.Name, panda.Speed, panda.Eats));
        Assert.Equal((new Vector3(0, 2, 2), new Vector3(0, 1, 0)), (panda.Joints["neck"], panda.Joints["hips"]));
        Assert.Empty(panda.Friends);

        // Now bear is like panda and panda like bear. Such a circle must end in an error at the
        // file that closes it, not in endless reading.
        Write("Animals/bear.json", """{ "like": "panda" }""");
        Assert.Contains("Animals/bear.json:1", Assert.Throws<ContentError>(() => Content.Read<Species>("Animals/panda")).Message);
        Write("Animals/panda.json", """{ "like": "baer" }""");
        Assert.Contains("did you mean \"bear\"", Assert.Throws<ContentError>(() => Content.Read<Species>("Animals/panda")).Message);
    }

    [Fact]
    public void A_record_is_filled_by_the_names_of_its_fields()
    {
        // Comments, commas after the last element, and a vector written either as a string or as
        // an array are all accepted.
        Write("Animals/zebra.json", """
            // Runs in herds.
            {
              "name": "Zebra", "speed": 18.5, "eats": "leaves",
              "body": [ "0 0.4", "0.5 0.6", ],   /* from the tail on */
              "joints": { "neck": "0 1.2 0.8", "hips": [0, 1, -0.5] },
              "mane": "#204060", "wild": true,
            }
            """);
        var zebra = Content.Read<Species>("Animals/zebra");
        // The file names no legs, so the 4 comes from the field's initialiser.
        Assert.Equal(("Zebra", 18.5f, Food.Leaves, 4, true), (zebra.Name, zebra.Speed, zebra.Eats, zebra.Legs, zebra.Wild));
        Assert.Equal([new Ring(0, 0.4f), new Ring(0.5f, 0.6f)], zebra.Body);
        Assert.Equal(new Vector3(0, 1, -0.5f), zebra.Joints["hips"]);
        Assert.Equal(Colour.Hex("#204060"), zebra.Mane);
        Assert.Equal(["zebra"], Content.Names("Animals"));
        // A missing file gives null here instead of an error.
        Assert.Null(Content.Text("Animals/lion"));
    }

    [Theory]
    [InlineData("\"name\": \"Zebra\", \"sped\": 3", "no \"sped\"; did you mean \"speed\"?")]
    [InlineData("\"name\": \"Zebra\"", "has no \"speed\" yet; write it like 1", 2)]
    [InlineData("\"name\": \"Zebra\", \"speed\": 300", "speed is 300, but goes from 1 to 60; did you mean 60?")]
    [InlineData("\"name\": \"Zebra\", \"speed\": \"12\"", "\"12\" is not a number; did you mean 12?")]
    [InlineData("\"name\": Zebra", "'Z' is an invalid start of a value")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"eats\": \"gras\"", "no Food \"gras\"; did you mean \"Grass\"?")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"body\": [\"1\"]", "\"1\" is no ring; write it like \"0.5 1.2\"")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"legs\": 3.7", "\"3.7\" is not a whole number; did you mean 4?")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"wild\": \"treu\"", "\"treu\" is not true or false; did you mean true?")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"speed\": 4", "\"speed\" stands here again")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"mane\": \"blue\"", "\"blue\" is no colour; write it like #e8ab7a")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"legs\": -4", "legs is -4, but goes from 0 to 1000; did you mean 0?")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"leaning\": [-4, 5000]", "leaning is 5000, but goes from -1000 to 1000")]
    [InlineData("\"name\": \"Zebra\", \"speed\": 3, \"joints\": []", "a record belongs here, like { \"name\": \"1 2 3\" }")]
    public void A_wrong_value_is_refused_with_its_line_and_the_nearest_right_one(string fields, string message, int line = 4)
    {
        Write("Animals/zebra.json", $"// Runs in herds.\n{{\n  \"friends\": [],\n  {fields}\n}}");
        var error = Assert.Throws<ContentError>(() => Content.Read<Species>("Animals/zebra"));
        Assert.StartsWith($"content/Animals/zebra.json:{line}: ", error.Message);
        Assert.Contains(message, error.Message);
    }

    [Fact]
    public void A_reference_that_leads_nowhere_is_shown_where_it_stands()
    {
        Write("Animals/zebra.json", "{\n \"name\": \"Zebra\",\n \"speed\": 3,\n \"friends\": [\n  \"lion\",\n  \"girafe\"\n ]\n}");
        var zebra = Content.Read<Species>("Animals/zebra");
        Assert.Equal("content/Animals/zebra.json:6: no animal \"girafe\"; did you mean \"giraffe\"?",
            Content.Unknown("animal", "girafe", ["lion", "giraffe", "gnu"], zebra).Message);
    }

    [Fact]
    public void Tables_hold_a_record_a_line()
    {
        // In a table "|" parts the elements of a list, 1 and 0 mean true and false, and an empty
        // cell leaves the default, so the lion eats Grass.
        Write("animals.csv", "name,speed,eats,friends,wild\nzebra,18,leaves,lion|gnu,1\nlion,20,,,0\n");
        var animals = Content.Table<Species>("animals");
        Assert.Equal(["lion", "gnu"], animals[0].Friends);
        Assert.Equal((Food.Grass, 20f, false), (animals[1].Eats, animals[1].Speed, animals[1].Wild));

        Write("animals.csv", "name,speed\nzebra,18\nlion,fast\n");
        Assert.StartsWith("content/animals.csv:3: \"fast\" is not a number", Assert.Throws<ContentError>(() => Content.Table<Species>("animals")).Message);
        // Three fields under two headings are refused, not cut off.
        Write("animals.csv", "name,speed\nzebra,18,4\n");
        Assert.StartsWith("content/animals.csv:2: 3 fields", Assert.Throws<ContentError>(() => Content.Table<Species>("animals")).Message);
    }
}
