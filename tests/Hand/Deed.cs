using System.Globalization;

namespace RandomHand;

/// <summary>One thing that somebody does, and a line of a saved game: "Tap Results/Next/Retry 4", "Key Escape 2", "Wait 60".</summary>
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

    /// <summary>Rides well for a while, so that more is met than the first wall.</summary>
    Ride,
    Wait,

    /// <summary>One frame that takes so long: the computer was busy, or asleep for hours.</summary>
    Hitch,

    /// <summary>Another window lies over the game for so long.</summary>
    LookAway,

    /// <summary>The publisher answers in another way from now on.</summary>
    Serve,

    /// <summary>Straight to what lies behind many buttons.</summary>
    Go,
}
