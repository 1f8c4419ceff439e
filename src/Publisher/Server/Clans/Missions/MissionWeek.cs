using System.Text.Json.Serialization;

namespace Publisher;

/// <summary>
/// The missions of a clan for one week, from Monday to Sunday in universal time. The goals are set when the first of its players asks, and do
/// not change.
/// </summary>
sealed class MissionWeek
{
    static readonly DateTime first = new(2025, 1, 6, 0, 0, 0, DateTimeKind.Utc);

    public int Number;
    public int[] Goals = [];

    /// <summary>What former members gave to each mission before they left.</summary>
    public int[] Kept = [];

    /// <summary>What each player has given to each mission.</summary>
    public Dictionary<string, int[]> Given = [];

    [JsonIgnore] public DateTime Begin => first.AddDays(7 * (Number - 1));
    [JsonIgnore] public DateTime End => Begin.AddDays(7);

    public static int At(DateTime now) => (int)Math.Floor((now - first).TotalDays / 7) + 1;
    public static Aim[] AimsOf(ClansFile file, int number) => file.Missions[(number % file.Missions.Length + file.Missions.Length) % file.Missions.Length];

    public int[] GivenBy(string player)
    {
        if (!Given.TryGetValue(player, out var given)) Given[player] = given = new int[Goals.Length];
        return given;
    }
}
