using System.Globalization;
using Publisher;

namespace RandomHand;

/// <summary>Where and when a game begins, and how well the computer and the publisher work. The seed decides all of it.</summary>
sealed record Beginning(int Seed, string Start, string Day, string Channel, string Service, int FramesPerSecond, string Place)
{
    public const string New = "new", Worldwide = "GooglePlay";

    static readonly string[]
        starts = [New, "zoo", "zoo", "late", "late", "chain"],
        // An ordinary day, some festivals, and the last minutes of a day, a month, a year and a season.
        days = ["2026-06-05T10:00", "2026-12-24T12:00", "2026-10-28T15:00", "2026-12-31T23:57",
            "2026-06-30T23:58", "2026-02-17T09:00", "2026-04-05T12:00", "2026-06-12T23:58", "2027-10-24T18:00"],
        services = [Good, Good, Good, "slow", "very slow", "gone", "no films", "no login"],
        // Where the game goes at once. "" is the zoo. Only saves of players who have played for weeks have been to the far places.
        near = ["", "", "", "Savannah"],
        far = ["", "", "", "Savannah", "jungle", "alpine", "ocean", ShortCuts.Race,
            ShortCuts.Race, ShortCuts.Boss, ShortCuts.Clan, ShortCuts.Clan, "SPACE", "OCEAN"];
    static readonly int[] frames = [60, 30, 30, 15];

    const string Good = "good";

    public static Beginning Of(int seed)
    {
        const int apart = 7919, chinaIn = 5;
        var dice = new Random(seed * apart);
        T Any<T>(T[] all) => all[dice.Next(all.Length)];
        string start = Any(starts);
        return new(seed, start, Any(days), dice.Next(chinaIn) == 0 ? "XIAOMI" : Worldwide,
            Any(services), Any(frames), start switch { New => "", "late" => Any(far), _ => Any(near) });
    }

    public void Open()
    {
        (BakedLight.Off, Log.On) = (true, false);
        Screen.Resize(540, 960);
        Game.Start(new GameOptions
        {
            Seed = (ulong)Seed, Start = Start == New ? null : Start, Lesson = Start == New, Channel = Channel,
            Calendar = DateTime.Parse(Day, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal),
            World = IsWorld(out var world) ? world : null,
        });
        if (Place != "" && !IsWorld(out _)) Outing.To(Place);
        Serve(Service);
    }

    bool IsWorld(out Trovano.Area world) => Enum.TryParse(Place, out world);

    /// <summary>The edition for China lets nobody play while its register of minors cannot be reached.</summary>
    public void ServeWhoWantsToRide()
    {
        if (Channel != Worldwide) Serve(Good);
    }

    public static void Serve(string how)
    {
        const int plenty = 10_000;
        var rules = PublisherLink.Publisher.Rules;
        (rules.Network, rules.Videos, rules.AnswerSeconds, rules.Login, rules.PlayMoneyAMonth, rules.FilmsADay) =
            (true, true, 0.05, LoginRule.Success, plenty, plenty);
        switch (how)
        {
            case "slow": (rules.AnswerSeconds, rules.VideoLoadSeconds) = (1.5, 4); break;
            case "very slow": rules.AnswerSeconds = 7; break;
            case "gone": rules.Network = false; break;
            case "no films": rules.Videos = false; break;
            case "no login": rules.Login = LoginRule.Cancel; break;
        }
    }

    public override string ToString() => $"{Seed}|{Start}|{Day}|{Channel}|{Service}|{FramesPerSecond}|{Place}";

    public static Beginning Read(string line)
    {
        string[] words = line.Split('|');
        return new(int.Parse(words[0], CultureInfo.InvariantCulture), words[1], words[2],
            words[3], words[4], int.Parse(words[5], CultureInfo.InvariantCulture), words[6]);
    }
}
