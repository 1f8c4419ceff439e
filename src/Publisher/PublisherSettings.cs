namespace Publisher;

/// <summary>What the game tells the publisher at the start.</summary>
public sealed record PublisherSettings
{
    /// <summary>The folder for accounts, orders, cloud files and the like. Null keeps them in memory.</summary>
    public required string? Folder { get; init; }

    /// <summary>The folder of the game's server. Games with the same folder share a server. Null gives this game one of its own.</summary>
    public string? ServerFolder { get; init; }

    /// <summary>Whether this is the program for developers. Players never meet the zoos of that.</summary>
    public bool IsForTests { get; init; }

    /// <summary>The folder of files that ship with the game and can be edited: rules, online parameters, gift codes.</summary>
    public required string Content { get; init; }

    /// <summary>The folder of names in all languages. The invented people on the game's server are named from it.</summary>
    public required string Names { get; init; }

    /// <summary>The folder of recorded rides on the race tracks, from which rivals are made.</summary>
    public string Rides { get; init; } = "";

    /// <summary>The file with all products.</summary>
    public required string Products { get; init; }

    /// <summary>Converts prices, which are in dollars: it is given the currency's code and the dollars, and returns the price in that currency.</summary>
    public Func<string, double, double> PriceIn { get; init; } = static (_, dollars) => dollars;

    /// <summary>The store from which this copy of the game comes. With any store but the default one it is the edition for China.</summary>
    public string Channel { get; init; } = "GooglePlay";

    /// <summary>The address of the game's server. Files that players leave there have addresses below it.</summary>
    public string ServerAddress { get; init; } = "https://server.example/";

    /// <summary>How far the player's clock is ahead of universal time. Festivals begin and end by his clock.</summary>
    public Func<TimeSpan> LocalOffset { get; init; } = static () => TimeSpan.Zero;

    /// <summary>The player's day in the game if this publisher does not know him yet.</summary>
    public int PlayersDay { get; init; } = 1;

    public string DeviceId { get; init; } = "";
    public string Version { get; init; } = "1.0.0";

    /// <summary>Saves a shared picture where the player can find it, and returns the place. Null if there is no such picture.</summary>
    public Func<string, string?> KeepPicture { get; init; } = static picture => picture;

    /// <summary>Returns the text of a term in the player's language.</summary>
    public Func<string, string> Texts { get; init; } = static term => term;

    /// <summary>Copies a text to the clipboard.</summary>
    public Action<string> Copy { get; init; } = static _ => { };

    public Action<string> Complain { get; init; } = Console.Error.WriteLine;
}
