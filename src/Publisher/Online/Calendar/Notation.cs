namespace Publisher;

/// <summary>Keys in the files of online parameters that are meant for the publisher and are not sent to the game.</summary>
public static class Notation
{
    /// <summary>The times of a record, the player's day from which on it is open, and editions of which only one is sent.</summary>
    public const string When = "@when", From = "@from", Pick = "@pick";

    /// <summary>Marks a file that is only for the edition for China.</summary>
    public const string China = "@china";
}
