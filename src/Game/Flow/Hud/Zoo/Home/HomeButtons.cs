namespace Trovano;

/// <summary>
/// The buttons of all features on the zoo's screen. A feature adds its own when its manager is created:
/// `HomeButtons.Add(new("Wheel", HomePlace.Live, 4, "wheel") { Shown = …, ToTake = …, Click = … });`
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

    /// <summary>These two grow whenever the screen has to be set anew, and whenever it has to look again at once.</summary>
    internal static int Changes => buttons.Value.Changes;
    internal static int Looks => buttons.Value.Looks;

    /// <summary>One of the same name gives way to it.</summary>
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

    /// <summary>The screen asks all buttons twice a second by itself; right after a touch of the player that is late.</summary>
    public static void Refresh() => buttons.Value.Looks++;
}
