/*
 * Turns the words of the command line into one immutable record, and derives from it what the game
 * needs to start. Read goes through the words from left to right and replaces the record with a
 * changed copy for each option, so a repeated option overrides the earlier one. The small Read
 * methods check single values and throw an ArgumentException that names what would be accepted.
 * Afterwards Folder and ForTheGame combine the options: a chosen world or steed, for instance,
 * implies a prepared save, and that in turn keeps the game in memory unless a folder was named.
 */
using System.Globalization;

namespace Trovano;

/// <summary>The options from the command line.</summary>
sealed record PlayOptions
{
    /// <summary>The text of --help. In a published folder the program is started directly and not by ./play.</summary>
    public static string Help => Content.Folder.StartsWith(AppContext.BaseDirectory, StringComparison.Ordinal) ? Lines.Replace("./play", "trovano") : Lines;

    /// <summary>
    /// Help replaces each "./play" in this text in a published folder, so commands have to be
    /// spelled exactly like that here.
    /// </summary>
    const string Lines = """
        ./play --save DIR          use this folder for saved games, settings and pictures (without it --bot and --start keep nothing)
        ./play --server DIR        saved games that name the same folder meet: in clans, as friends, in races
        ./play --channel XIAOMI    the edition for China, as that store has it, with a folder of its own for saved games (also: OPPO, vivo, CT, TXYYB ...)
        ./play --size 720x1280     window size;  --quality full|balanced|cheap
        ./play --seed N            the same dice every time
        ./play --start zoo         begin from a prepared save in which the lesson is done (also: late, a rich one on the player's 40th day; chain, led by nodes in place of levels)
        ./play --world jungle      ride there at once, again and again; --ride kangaroo sets the first steed
        ./play --link selectmap    open this screen first, as a link from outside does (also: run, redemptioncode, sale)
        ./play --date 2027-02-10   the calendar begins on that day; 2027-02-10T12:55 at that hour of universal time too
        ./play --bot               a bot plays with touches and keys only
        ./play --bot --clumsy 10   it overlooks 10 of 100 things in its way, as people do, and has no play money
        ./play --headless          no window; frames as fast as the machine allows
        ./play --seconds N         stop after N seconds of game time and write the report
        ./play --report FILE       one JSON object with what was played and what it cost
        ./play --pictures DIR      a picture of each screen that comes up, in full quality unless said otherwise
        ./play --strips DIR        the first two seconds of every place as a strip of frames
        ./play --developer         a program of its own, with a zoo of its own: F1 opens a console with everything that can be tried
        ./play --scenes            the browser: every animal, screen, world and effect alone, with search
        ./play --shots DIR [NAMES] a PNG of every scene, a WAV of every sound, or of the named ones; LC_ALL=de before it: in German; --size before it: in such a window
        ./play --races [LANDS]     rides the rivals of all races anew, or those of some lands: after changes of lands, animals or riding
        ./play --sheet FILE NAMES  the pictures of these scenes side by side, in colour and in grey: "Zone/" shows every land
        """;

    /// <summary>
    /// Reading goes on after --help, so a wrong word behind it still ends in an error and not in
    /// this text.
    /// </summary>
    public bool WantsHelp { get; init; }

    /// <summary>Whether to build all models ahead, keep them on the disk and stop. This is the last step of a build.</summary>
    public bool Prepares { get; init; }

    /// <summary>Set by ./play --developer, which also starts another program.</summary>
    public bool Developer { get; init; }

    public string? Save { get; init; }
    public string? Server { get; init; }
    public string Channel { get; init; } = OstrixLocalization.CHANNEL_GOOGLE;
    public (int Width, int Height)? Size { get; init; }
    /// <summary>
    /// Null leaves the mode as it is, but pictures and strips are then taken in full quality.
    /// </summary>
    public QualityMode? Quality { get; init; }
    public ulong? Seed { get; init; }
    public string? Start { get; init; }
    public Area? World { get; init; }
    public string? Steed { get; init; }
    public string? Link { get; init; }
    public DateTime? Date { get; init; }
    /// <summary>
    /// Tells a day from a moment, which the DateTime alone cannot: 2027-02-10T00:00 means midnight,
    /// while 2027-02-10 has the same value but gets the current time of day in Today.
    /// </summary>
    public bool DateHasAnHour { get; init; }
    public bool Bot { get; init; }
    /// <summary>
    /// In percent; the bot receives it divided by 100, so 10 becomes 0.1.
    /// </summary>
    public int Clumsy { get; init; }
    public bool Headless { get; init; }
    /// <summary>
    /// Compared with the game clock after each frame. Null never compares as reached, so the run
    /// then has no time limit.
    /// </summary>
    public float? Seconds { get; init; }
    public string? Report { get; init; }
    public bool Scenes { get; init; }
    public string? Pictures { get; init; }
    public string? Strips { get; init; }
    /// <summary>
    /// Shots, Races and Sheet each do their work and end the program before a save folder is
    /// claimed or the game starts.
    /// </summary>
    public string? Shots { get; init; }
    public string? Sheet { get; init; }
    /// <summary>
    /// Shared by --shots and --sheet: all words after their folder or file.
    /// </summary>
    public string[] ShotNames { get; init; } = [];

    /// <summary>The worlds whose rivals should ride. An empty list means all of them.</summary>
    public string[]? Races { get; init; }

    /// <summary>
    /// The folder of the saved game, or null to keep it in memory. The browser, the bot and prepared games never touch the player's own saved
    /// game, and the program for developers has a folder of its own.
    /// </summary>
    public string? Folder => Home is { } home ? Channels.FolderOf(Channel, home) : null;

    /// <summary>
    /// A folder named with --save wins over everything, so "--bot --save DIR" does keep its game.
    /// Without it, "--world jungle" yields null, because FirstSave is then "zoo".
    /// </summary>
    string? Home => Save ?? (Scenes || Bot || FirstSave is not null ? null : Files.DefaultFolder(GameInfo.Name + (Developer ? "Developer" : "")));

    /// <summary>
    /// A steed without a world rides in the Savannah. The lesson is played only when no prepared
    /// save is used. Without a window the offset is zero, so that the time zone of the machine has
    /// no influence on the run.
    /// </summary>
    public GameOptions ForTheGame() => new()
    {
        Save = Folder,
        Server = Server,
        Channel = Channel,
        Seed = Seed,
        Start = FirstSave,
        World = World ?? (Steed is null ? null : Area.Savannah),
        Steed = Steed,
        Link = Link,
        Lesson = FirstSave is null,
        Calendar = Today,
        IsThatDay = Headless || Date is not null,
        LocalOffset = Headless ? TimeSpan.Zero : DateTimeOffset.Now.Offset,
    };

    /// <summary>Which prepared game to begin with. A world or an animal can only be chosen in a game that has a zoo.</summary>
    string? FirstSave => Start ?? (World is null && Steed is null ? null : "zoo");

    DateTime Today
    {
        get
        {
            // Without a window the default calendar of GameOptions stands in for the clock, so the
            // date does not depend on when the run takes place.
            var now = Headless ? new GameOptions().Calendar : DateTime.UtcNow;
            // A bare day takes over the time of day: at 14:30, 2027-02-10 becomes 2027-02-10
            // 14:30. A date with an hour is used unchanged.
            return Date is not { } date ? now : DateHasAnHour ? date : date + now.TimeOfDay;
        }
    }

    /// <summary>
    /// Throws ArgumentException, FormatException or OverflowException on bad input; the program
    /// catches exactly these, prints the help and returns 2. A new parser that throws something
    /// else would end as a crash.
    /// </summary>
    public static PlayOptions Read(string[] words)
    {
        var options = new PlayOptions();
        for (int i = 0; i < words.Length; i++)
        {
            // Moves the loop's own index, so the value is not read as an option in the next round.
            // After the step, words[i - 1] is the option itself, which the message needs. Arms
            // that use words[i] or words[(i + 1)..] rely on Next having run first: --date then
            // looks for the T in its value, and "--shots out zebra lion" takes zebra and lion as
            // names.
            string Next() => ++i < words.Length ? words[i] : throw new ArgumentException($"{words[i - 1]} needs a value");
            options = words[i] switch
            {
                "--save" => options with { Save = Path.GetFullPath(Next()) },
                "--server" => options with { Server = Path.GetFullPath(Next()) },
                "--channel" => options with { Channel = Channels.Require(Next()) },
                "--size" => options with { Size = ReadSize(Next()) },
                "--quality" => options with { Quality = ReadQuality(Next()) },
                "--seed" => options with { Seed = ulong.Parse(Next(), CultureInfo.InvariantCulture) },
                "--start" => options with { Start = ReadStart(Next()) },
                "--world" => options with { World = ReadWorld(Next()) },
                "--ride" => options with { Steed = ReadSteed(Next()) },
                "--link" => options with { Link = Next() },
                "--date" => options with { Date = ReadDate(Next()), DateHasAnHour = words[i].Contains('T') },
                "--bot" => options with { Bot = true },
                "--clumsy" => options with { Clumsy = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--headless" => options with { Headless = true },
                "--seconds" => options with { Seconds = float.Parse(Next(), CultureInfo.InvariantCulture) },
                "--report" => options with { Report = Next() },
                "--pictures" => options with { Pictures = Next() },
                "--strips" => options with { Strips = Next() },
                "--help" => options with { WantsHelp = true },
                "--prepare" => options with { Prepares = true },
                "--developer" => options with { Developer = true },
                "--scenes" => options with { Scenes = true },
                "--shots" => options with { Shots = Next(), ShotNames = words[(i + 1)..] },
                "--races" => options with { Races = words[(i + 1)..] },
                "--sheet" => options with { Sheet = Next(), ShotNames = words[(i + 1)..] },
                var unknown => throw new ArgumentException($"There is no option {unknown}"),
            };
            // These three have taken the rest of the line as names, which would otherwise be
            // refused as unknown options. So anything else, such as --size, has to stand before
            // them.
            if (options.Shots is not null || options.Sheet is not null || options.Races is not null) break;
        }
        return options;
    }

    /// <summary>
    /// The "is var" pattern matches whatever comes and only gives the list a name, so that the
    /// check and the message use the same one.
    /// </summary>
    static string ReadStart(string name) => Content.Names("Starts") is var starts && starts.Contains(name)
        ? name
        : throw new ArgumentException($"\"{name}\" is no prepared save; there are {string.Join(", ", starts)}");

    /// <summary>
    /// Enum.TryParse also accepts numbers, even undefined ones, so the result must be among the
    /// areas above Tutorial as well.
    /// </summary>
    static Area ReadWorld(string name) => Enum.GetValues<Area>().Where(static area => area > Area.Tutorial).ToArray() is var worlds
        && Enum.TryParse<Area>(name, ignoreCase: true, out var world) && worlds.Contains(world)
        ? world
        : throw new ArgumentException($"\"{name}\" is no world; there are {string.Join(", ", worlds)}");

    /// <summary>Reads the name of an animal: a species, which means its most common skin, or a certain skin.</summary>
    static string ReadSteed(string name) => AnimalLook.AllSkins.FirstOrDefault(skin => skin == name || skin == name + "0")
        ?? throw new ArgumentException($"\"{name}\" is no animal; write it like zebra, or zebra2");

    /// <summary>
    /// Both flags are needed to keep the hour as written: with AssumeUniversal alone, 12:55 would
    /// be converted to local time and become 14:55 on a machine two hours ahead.
    /// </summary>
    static DateTime ReadDate(string text) =>
        DateTime.TryParseExact(text, ["yyyy-MM-dd", "yyyy-MM-dd'T'HH:mm"], CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var day)
        ? day
        : throw new ArgumentException($"\"{text}\" is no day; write it like 2027-02-10 or 2027-02-10T12:55");

    /// <summary>
    /// Needs exactly two positive whole numbers around a small x: "720", "720x1280x2" and "0x800"
    /// are all refused.
    /// </summary>
    static (int, int) ReadSize(string text)
    {
        string[] parts = text.Split('x');
        return parts.Length == 2 && int.TryParse(parts[0], out int width) && int.TryParse(parts[1], out int height) && width > 0 && height > 0
            ? (width, height)
            : throw new ArgumentException($"\"{text}\" is no size; write it like 720x1280");
    }

    /// <summary>
    /// IsDefined turns away numbers that TryParse would accept although no mode has them.
    /// </summary>
    static QualityMode ReadQuality(string text) => Enum.TryParse<QualityMode>(text, ignoreCase: true, out var mode) && Enum.IsDefined(mode)
        ? mode
        : throw new ArgumentException($"\"{text}\" is no quality; there are full, balanced and cheap");
}
