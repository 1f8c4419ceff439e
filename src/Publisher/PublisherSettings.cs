namespace Publisher;

/// <summary>What the game tells the publisher of this computer when it starts.</summary>
public sealed record PublisherSettings
{
    /// <summary>Accounts, orders, cloud files and the like are kept here; none keeps them in memory.</summary>
    public required string? Folder { get; init; }

    /// <summary>Games that name the same folder meet on one server; none gives this game a server of its own.</summary>
    public string? ServerFolder { get; init; }

    /// <summary>The program of developers, whose zoos no player ever meets.</summary>
    public bool IsForTests { get; init; }

    /// <summary>Files that ship with the game and may be edited: rules, online parameters, codes.</summary>
    public required string Content { get; init; }

    /// <summary>Names in all languages, from which the people of the game's server have theirs.</summary>
    public required string Names { get; init; }

    /// <summary>Rides that were recorded on the tracks of races; rivals are made of them.</summary>
    public string Rides { get; init; } = "";

    /// <summary>The table of what is for sale.</summary>
    public required string Products { get; init; }

    /// <summary>Its prices are in dollars. This tells, for the code of a store's money, what one of them is there.</summary>
    public Func<string, double, double> PriceIn { get; init; } = static (_, dollars) => dollars;

    /// <summary>The store that this copy of the game came from. The game is its China edition for any other than GooglePlay.</summary>
    public string Channel { get; init; } = "GooglePlay";

    /// <summary>Where the game reaches its own server; files that players leave there lie below it.</summary>
    public string ServerAddress { get; init; } = "https://server.example/";

    /// <summary>How far the player's own clocks are ahead of universal time. Festivals begin and end by them.</summary>
    public Func<TimeSpan> LocalOffset { get; init; } = static () => TimeSpan.Zero;

    /// <summary>Which day of his life in the game it is for a player whom this publisher has never seen.</summary>
    public int PlayersDay { get; init; } = 1;

    public string DeviceId { get; init; } = "";
    public string Version { get; init; } = "1.0.0";

    /// <summary>Keeps a shared picture where the player finds it, and says where; none when there is no such picture.</summary>
    public Func<string, string?> KeepPicture { get; init; } = static picture => picture;

    /// <summary>The text of a term in the player's language.</summary>
    public Func<string, string> Texts { get; init; } = static term => term;

    /// <summary>To the clipboard.</summary>
    public Action<string> Copy { get; init; } = static _ => { };

    public Action<string> Complain { get; init; } = Console.Error.WriteLine;
}
