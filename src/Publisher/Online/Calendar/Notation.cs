namespace Publisher;

/// <summary>Fields of the files of online parameters that are for the publisher himself.</summary>
public static class Notation
{
    /// <summary>The times of a record; the player's day before which it is off; editions of which one is sent.</summary>
    public const string When = "@when", From = "@from", Pick = "@pick";

    /// <summary>The file belongs to a feature that players cannot see yet.</summary>
    public const string Closed = "@closed";

    /// <summary>The file belongs to the edition for China.</summary>
    public const string China = "@china";
}
