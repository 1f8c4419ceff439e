namespace Trovano;

/// <summary>How one game is to begin.</summary>
public sealed record GameOptions
{
    /// <summary>Where the player's things are kept; none keeps them in memory only, as tests do.</summary>
    public string? Save { get; init; }

    /// <summary>The folder of a game server that several saved games share; without it this one has a server of its own.</summary>
    public string? Server { get; init; }

    /// <summary>The store that this copy came from. Anything but GooglePlay plays the China edition.</summary>
    public string Channel { get; init; } = "GooglePlay";

    /// <summary>The same dice every time; none throws them anew.</summary>
    public ulong? Seed { get; init; }

    /// <summary>The name of a prepared save under content/Starts, such as "zoo".</summary>
    public string? Start { get; init; }

    /// <summary>The world to ride in at once, past the zoo.</summary>
    public Area? World { get; init; }

    /// <summary>The first steed there, as "kangaroo0".</summary>
    public string? Steed { get; init; }

    /// <summary>The name of a link through which the player comes, such as "selectmap".</summary>
    public string? Link { get; init; }

    /// <summary>New players begin with the first lesson; without it they begin in the zoo.</summary>
    public bool Lesson { get; init; }

    /// <summary>In universal time.</summary>
    public DateTime Calendar { get; init; } = new(2026, 6, 1, 9, 0, 0, DateTimeKind.Utc);

    /// <summary>Somebody wants that day. Otherwise it is what the computer says, which may be wrong.</summary>
    public bool IsThatDay { get; init; }

    /// <summary>How far the player's own clocks are ahead of it: his day begins at his midnight.</summary>
    public TimeSpan LocalOffset { get; init; }

    /// <summary>The first scene.</summary>
    public string Scene { get; init; } = "Splash";
}
