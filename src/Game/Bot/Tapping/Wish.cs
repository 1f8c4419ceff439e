namespace Trovano;

/// <summary>How much the bot likes to tap a button. "Retry" is its name; "bar_bot/Play" is a button that is somewhere inside of "bar_bot".</summary>
sealed record Wish(string Button, float Liking)
{
    /// <summary>True for the button itself and for everything inside of an object with this name.</summary>
    public bool Fits(GameObject button) => Button.Split('/').All(name => Is(button, name));

    static bool Is(GameObject? o, string name) => o is not null && (o.Name.Replace("(Clone)", "") == name || Is(o.Parent, name));
}
