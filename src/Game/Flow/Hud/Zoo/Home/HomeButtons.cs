namespace Trovano;

/// <summary>
/// The buttons of all features on the zoo's screen. A feature adds its own when its manager is created: `HomeButtons.Add(new("Wheel",
/// HomePlace.Live, 4, "wheel") { Shown = …, ToTake = …, Click = … });`
/// </summary>
public static class HomeButtons
{
    sealed class Buttons
    {
        public readonly List<HomeButton> All = [];
        public int Changes, Looks;
    }

    static readonly PerGame<Buttons> buttons = new(static () => new());

    public static IReadOnlyList<HomeButton> All => buttons.Value.All;

    /// <summary>Changes grows when buttons are added or removed, Looks when the screen must ask them again at once.</summary>
    internal static int Changes => buttons.Value.Changes;
    internal static int Looks => buttons.Value.Looks;

    /// <summary>Adds a button. It replaces one of the same name.</summary>
    public static void Add(HomeButton button)
    {
        buttons.Value.All.RemoveAll(other => other.Name == button.Name);
        buttons.Value.All.Add(button);
        buttons.Value.Changes++;
    }

    public static void Remove(string name)
    {
        if (buttons.Value.All.RemoveAll(button => button.Name == name) > 0) buttons.Value.Changes++;
    }

    /// <summary>Makes the screen ask all buttons again at once. It does so twice a second anyway, but after a touch that would be too late.</summary>
    public static void Refresh() => buttons.Value.Looks++;
}
