namespace Trovano;

/// <summary>How a game begins.</summary>
public sealed record GameOptions
{
    /// <summary>The folder of the saved game. Null keeps it only in memory, as tests do.</summary>
    public string? Save { get; init; }

    /// <summary>The folder of a game server that several saved games share. Null gives this game a server of its own.</summary>
    public string? Server { get; init; }

    /// <summary>The store from which this copy came. Any other than GooglePlay gives the edition for China.</summary>
    public string Channel { get; init; } = "GooglePlay";

    /// <summary>With the same seed all random events are the same. Null for a random one.</summary>
    public ulong? Seed { get; init; }

    /// <summary>The name of a prepared save under content/Starts, such as "zoo".</summary>
    public string? Start { get; init; }

    /// <summary>The world in which the game begins with a ride, without the title and the zoo.</summary>
    public Area? World { get; init; }

    /// <summary>The animal on which this ride begins, such as "kangaroo0".</summary>
    public string? Steed { get; init; }

    /// <summary>The name of a link with which the player has opened the game, such as "selectmap".</summary>
    public string? Link { get; init; }

    /// <summary>True if a new player begins with the first lesson, and false if he begins in the zoo.</summary>
    public bool Lesson { get; init; }

    /// <summary>The date and time at the start, in UTC.</summary>
    public DateTime Calendar { get; init; } = new(2026, 6, 1, 9, 0, 0, DateTimeKind.Utc);

    /// <summary>True if the date was chosen. Otherwise it comes from the computer's clock, which may be wrong.</summary>
    public bool IsThatDay { get; init; }

    /// <summary>How far the player's local time is ahead of UTC. His day begins at his own midnight.</summary>
    public TimeSpan LocalOffset { get; init; }

    /// <summary>The name of the first scene.</summary>
    public string Scene { get; init; } = "Splash";
}
