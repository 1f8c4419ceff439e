namespace RandomHand;

/// <summary>What a visit to the zoo showed: its buttons, and everything that opened.</summary>
sealed record DiaryPage(DateTime Date)
{
    /// <summary>Counted from the player's first start, which is day 1.</summary>
    public int Day { get; set; }

    public int Level { get; set; }
    public int Rides { get; set; }

    public string? Error { get; set; }

    /// <summary>All buttons of the zoo's screen that were shown at any time of the visit.</summary>
    public SortedSet<string> Buttons { get; } = new(StringComparer.Ordinal);

    public List<DiaryNote> Notes { get; } = [];

    public IEnumerable<DiaryNote> Greetings => Notes.Where(static note => note.CameByItself);

    /// <summary>Whether the visit broke a promise to players, such as that on the number of sales. None when all is well.</summary>
    public string? Trouble
    {
        get
        {
            DiaryNote[] sales = [.. Greetings.Where(static note => note.Sells)];
            return Error is not null ? $"Day {Day}: {Error}"
                : sales.Length > 1 ? $"Day {Day}: more than one window opened by itself to sell something: {string.Join(", ", (object[])sales)}"
                : sales.Length == 1 && Day <= UIPopupManager.DaysBeforeSales ? $"Day {Day}: too early to sell anything: {sales[0]}"
                : null;
        }
    }

    public override string ToString() =>
        $"day {Day,3}  {Date:yyyy-MM-dd}  level {Level,2}  {Rides,2} rides  {string.Join(", ", Greetings)}";
}

/// <summary>Something that opened in the zoo.</summary>
/// <param name="Arrival">How often the player had come home on this visit. The start of the game is the first time.</param>
sealed record DiaryNote(int Arrival, string What, bool CameByItself, bool Sells)
{
    public override string ToString() => $"{Arrival}: {What}{(Sells ? " $" : "")}";
}
