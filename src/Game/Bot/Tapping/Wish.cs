namespace Trovano;

/// <summary>How much the bot likes to tap a button: "Retry", or "bar_bot/Play" for the one that stands somewhere on "bar_bot".</summary>
sealed record Wish(string Button, float Liking)
{
    /// <summary>Everything that stands on an object of that name is meant as well.</summary>
    public bool Fits(GameObject button) => Button.Split('/').All(name => Is(button, name));

    static bool Is(GameObject? o, string name) => o is not null && (o.Name.Replace("(Clone)", "") == name || Is(o.Parent, name));
}
