namespace Trovano;

/// <summary>
/// A feature's button on the zoo's screen. Its text has the key "home" and its name, so "Wheel" shows the text "homeWheel". The functions
/// below are called again and again, so they only have to return what is true now.
/// </summary>
public sealed class HomeButton(string name, HomePlace place, int order, string icon)
{
    public string Name => name;
    public HomePlace Place => place;
    public int Order => order;
    public string Icon => icon;
    public string Term => Caption ?? "home" + name;

    /// <summary>The key of another text for the button, if its thing has a name of its own.</summary>
    public string? Caption { get; init; }

    /// <summary>A picture instead of the icon. It can change each time that the player comes home.</summary>
    public Func<Sprite?>? Picture { get; init; }

    internal Sprite Face => Picture?.Invoke() ?? Icon;

    public required Action Click { get; init; }

    public Func<bool> Shown { get; init; } = static () => true;

    /// <summary>The red number: how many things the player can take now without paying.</summary>
    public Func<int> ToTake { get; init; } = static () => 0;

    /// <summary>Whether a gold dot shows that there is something new.</summary>
    public Func<bool> IsNew { get; init; } = static () => false;

    /// <summary>Shows the gold dot by itself: it appears when this text changes and isn't empty, and disappears when the button is pressed.</summary>
    public Func<string>? Version { get; init; }

    /// <summary>Whether the picture lights up again and again, because there is something to do that the player is waiting for.</summary>
    public Func<bool>? Beckons { get; init; }

    /// <summary>Shows a clock until the button disappears. In seconds.</summary>
    public Func<int> SecondsLeft { get; init; } = static () => 0;

    /// <summary>Shows a quiet clock until there is something to do again. In seconds.</summary>
    public Func<int> SecondsAway { get; init; } = static () => 0;

    /// <summary>Whether the picture is grey, because something else is needed first, such as an account.</summary>
    public Func<bool>? IsGrey { get; init; }

    /// <summary>A bar below the name, from 0 to 1. Only for buttons behind "More".</summary>
    public Func<float>? Progress { get; init; }

    /// <summary>For a bubble: the point in the world above which it stands. Null hides it.</summary>
    public Func<Vector3?>? Over { get; init; }

    /// <summary>For a button in the bar: while this is true it stands next to Play, and Visitors takes its place.</summary>
    public Func<bool>? BesidePlay { get; init; }

    /// <summary>The name by which the publisher can move a button from behind "More" to the column.</summary>
    public ActivityType Activity { get; init; }

    /// <summary>Tells several buttons of the same kind apart, for example by the id of a festival.</summary>
    public string Param { get; init; } = "";

    /// <summary>The key under which the game remembers what the player has seen of it. It is kept, because it is asked for all the time.</summary>
    internal string Key => field ??= Activity == ActivityType.None ? Name : Param == "" ? Activity.ToString() : $"{Activity}_{Param}";
}
