namespace RandomHand;

/// <summary>What lies behind many buttons, so that more than one game in a hundred gets there. Only where those buttons could be pressed.</summary>
static class ShortCuts
{
    static readonly string[] everywhere = ["race", "race", "boss"];

    /// <summary>Where one could go now: also to whatever has a button on the zoo's screen.</summary>
    public static string[] Places => IsZooOpen ? [.. everywhere, .. Ships, .. HomeButtons.All.Where(static button => button.Shown()).Select(static button => button.Name)] : [];

    static IEnumerable<string> Ships => Enum.GetValues<ZooAirshipType>().Where(ZooAirshipManager.Instance.IsAirshipUnlocked).Select(static ship => $"{ship}");

    static bool IsZooOpen => GM.Existing is { gameState: GameState.Zoo, IsBetweenPlaces: false } && UIEvents.On && !UIEvents.Urgent
        && UIController.Existing?.uiAnim?.State().Name == "UI_zooOpen" && TutorialController.Instance.IsComplete
        // While a guide points at one thing, all others are out of reach.
        && Scene.First<WindowScreen>() is null && Scene.First<InputBlocker>() is null && ZooAirshipManager.Instance.IsAtRest;

    public static void Go(string place)
    {
        if (!IsZooOpen) return;
        var races = PVPManager.Instance;
        if (HomeButtons.All.FirstOrDefault(button => button.Name == place) is { } known) known.Click();
        else if (place == "boss") SpecialBossManager.Instance.Hunt();
        else if (Enum.TryParse<ZooAirshipType>(place, out var ship)) GM.Instance.TransitionZooToZoo(ship);
        else if (races.data.IsTutorialComplete && races.IsEnable()) races.StartMatching();
        else races.ui.ShowMainUI();
    }
}
