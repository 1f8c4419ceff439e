using System.Globalization;

namespace Publisher;

/// <summary>An invented clan. Its first member is the leader.</summary>
sealed record OldClan(int Id, string Name, string Avatar, string About, string Language, Person[] Members);

/// <summary>All the invented people on this server, in clans of twelve languages. They are the same after every start.</summary>
sealed class Neighbours
{
    const int Emblems = 24, Faces = 24, FewestMembers = 9, MostMembers = 16, NumbersOfAClan = 32, FirstId = 100_000;

    static readonly string[] heads =
    [
        "M_0", "F_2", "M_4", "F_5", "", "", "", "", "", "", "", "",
        "M_1", "F_5", "F_2", "M_3", "F_1", "M_6", "F_2", "M_4", "F_3", "M_7", "F_6", "F_4",
    ];

    readonly Dictionary<string, string[]> names;

    public Neighbours(ClansFile file, Func<string, NamesFile> namesIn)
    {
        File = file;
        names = file.Peoples.ToDictionary(static people => people.Language,
            people => namesIn(people.Language) is var words ? words.Male.Concat(words.Female).ToArray() : []);
        Clans = [.. file.Peoples.SelectMany(static people => people.Clans
            .Select((name, i) => (people, name, about: people.About.ElementAtOrDefault(i % Math.Max(1, people.About.Length)) ?? "")))
            .Select(static (entry, i) => new OldClan(i + 1, entry.name, $"clanavatar{i % Emblems + 1:D4}",
                entry.about, entry.people.Language, MembersOf(i + 1, entry.people.Hours)))];
    }

    public ClansFile File { get; }
    public IReadOnlyList<OldClan> Clans { get; }

    static Person[] MembersOf(int clan, int hours) =>
        [.. Enumerable.Range(clan * NumbersOfAClan, FewestMembers + (int)((MostMembers - FewestMembers + 1) * Fate.Of(clan, 0, 0)))
            .Select((number, place) => new Person(number, hours, Leads: place == 0))];

    /// <summary>The id by which players see and find an invented person. The ids of real players are longer.</summary>
    public static string IdOf(Person person) => $"{FirstId + person.Number}";

    /// <summary>The invented person with this id, and his clan. Null if there is none, or if it is the id of a player.</summary>
    public (OldClan Home, Person Person)? Find(string id) =>
        id.Length == $"{FirstId}".Length && int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out int read) ? Find(read - FirstId) : null;

    public (OldClan Home, Person Person)? Find(int number) =>
        number >= NumbersOfAClan && number / NumbersOfAClan <= Clans.Count
        && Clans[number / NumbersOfAClan - 1] is var home && number % NumbersOfAClan < home.Members.Length
            ? (home, home.Members[number % NumbersOfAClan]) : null;

    static int NumberOfFace(Person person) => (int)(Faces * Fate.Of(person.Number, 0, 4));
    public static string FaceOf(Person person) => $"avatar{1 + NumberOfFace(person):D4}";

    /// <summary>The sex and complexion of the rider on a person's picture, as the game writes a rider's look. Empty if it shows an animal.</summary>
    public static string HeadOf(Person person) => heads[NumberOfFace(person)];

    /// <summary>
    /// The name of an invented person: a word from the list of names for animals, often with a number. As the game expects, the language stands
    /// in front.
    /// </summary>
    public string NameOf(Person person, string language)
    {
        // The length of no list is a multiple of this step, so that no two members of a clan get the same word.
        const int step = 7919;
        string[] words = names[language];
        string word = words[(person.Number / NumbersOfAClan * 31 + person.Number % NumbersOfAClan * step) % words.Length];
        return Fate.Of(person.Number, 0, 2) < 0.4 ? $"[{language}]{word}" : $"[{language}]{word} {10 + (int)(90 * Fate.Of(person.Number, 0, 3))}";
    }
}

sealed class NamesFile
{
    public string[] Male = [], Female = [];
}
