namespace Trovano;

/// <summary>
/// A feature's door on the zoo's screen. Its text is "home" and its name, so "Wheel" is called by the text "homeWheel".
/// What it shows is asked again all the time, so a feature only has to answer truly.
/// </summary>
public sealed class HomeButton(string name, HomePlace place, int order, string icon)
{
    public string Name => name;
    public HomePlace Place => place;
    public int Order => order;
    public string Icon => icon;
    public string Term => Caption ?? "home" + name;

    /// <summary>The name of another text for the line under it, for things that have a name of their own.</summary>
    public string? Caption { get; init; }

    /// <summary>A picture of its own in place of the icon. It may be another one each time that the player comes home.</summary>
    public Func<Sprite?>? Picture { get; init; }

    internal Sprite Face => Picture?.Invoke() ?? Icon;

    public required Action Click { get; init; }

    public Func<bool> Shown { get; init; } = static () => true;

    /// <summary>A red number: so many things can be taken now, without paying.</summary>
    public Func<int> ToTake { get; init; } = static () => 0;

    /// <summary>A gold dot: there is something new to look at.</summary>
    public Func<bool> IsNew { get; init; } = static () => false;

    /// <summary>The same dot by itself: it comes whenever this says something else that is not empty, and goes when the button is pressed.</summary>
    public Func<string>? Version { get; init; }

    /// <summary>The picture lights up again and again, because there is something to do that the player is waiting for.</summary>
    public Func<bool>? Beckons { get; init; }

    /// <summary>A clock: it will be gone then.</summary>
    public Func<int> SecondsLeft { get; init; } = static () => 0;

    /// <summary>A quiet clock: it will be back then.</summary>
    public Func<int> SecondsAway { get; init; } = static () => 0;

    /// <summary>The picture is grey: something else is asked for first, such as an account.</summary>
    public Func<bool>? IsGrey { get; init; }

    /// <summary>A bar under the name, from 0 to 1; only behind "More".</summary>
    public Func<float>? Progress { get; init; }

    /// <summary>For a bubble: the point of the world over which it stands, while there is one.</summary>
    public Func<Vector3?>? Over { get; init; }

    /// <summary>In the bar: for as long as this holds it changes places with Visitors, who stand next to Play.</summary>
    public Func<bool>? BesidePlay { get; init; }

    /// <summary>By this the publisher can name a button of the hub, which then stands in the live column.</summary>
    public ActivityType Activity { get; init; }

    /// <summary>Which one of its kind it is, for example the id of a festival.</summary>
    public string Param { get; init; } = "";

    /// <summary>Under this the game remembers what the player has seen of it. Asked all the time, so written once.</summary>
    internal string Key => field ??= Activity == ActivityType.None ? Name : Param == "" ? Activity.ToString() : $"{Activity}_{Param}";
}
