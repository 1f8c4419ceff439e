using System.Globalization;

namespace RandomHand;

/// <summary>One thing that a player does, as it is written into a story: "Tap|Results/Next/Retry|4|0|0|0|0|0".</summary>
/// <param name="On">A button by its name and those of what it stands on, a key, a place to go to, or how the publisher serves.</param>
/// <param name="By">How far the finger moves in a frame.</param>
sealed record Deed(DeedKind Kind, string On = "", int Frames = 1, Vector2 At = default, Vector2 By = default, float Seconds = 0)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Kind}|{On}|{Frames}|{At.X}|{At.Y}|{By.X}|{By.Y}|{Seconds}");

    public static Deed Read(string line)
    {
        string[] words = line.Split('|');
        float Number(int i) => float.Parse(words[i], CultureInfo.InvariantCulture);
        return new(Enum.Parse<DeedKind>(words[0]), words[1], (int)Number(2), new(Number(3), Number(4)), new(Number(5), Number(6)), Number(7));
    }
}

enum DeedKind
{
    Tap, Touch, SecondFinger, Wheel,
    Key, HoldKey, LetKeyGo,

    /// <summary>Rides well for a while, to get farther than the first wall.</summary>
    Ride,
    Wait,

    /// <summary>One frame that takes very long, because the computer was busy or had been asleep for hours.</summary>
    Hitch,

    /// <summary>Another window covers the game for a while.</summary>
    LookAway,

    /// <summary>Changes how well the publisher's services work.</summary>
    Serve,

    /// <summary>Goes straight to a place that lies behind many buttons.</summary>
    Go,
}
