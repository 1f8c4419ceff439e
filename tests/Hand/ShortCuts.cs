namespace RandomHand;

/// <summary>Places that lie behind many buttons, which random presses would hardly ever reach. They only work while those buttons could be pressed.</summary>
static class ShortCuts
{
    public const string Race = "race", Boss = "boss", Clan = "clan";

    /// <summary>All places that one could go to now, including those with a button on the zoo's screen.</summary>
    public static string[] Places =>
        IsZooOpen ? [.. Rare.Where(MayGo), .. HomeButtons.All.Where(static button => button.Shown()).Select(static button => button.Name)] : [];

    static IEnumerable<string> Rare => [Race, Race, Boss, Clan, .. Enum.GetNames<ZooAirshipType>()];

    public static bool MayGo(string place) => IsZooOpen && place switch
    {
        Boss => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR
            && ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= BossMissionManager.Instance.unlockShipLevel,
        Clan => PVPManager.Instance is { data.IsTutorialComplete: true } races && races.IsEnable(),
        _ => !Enum.TryParse<ZooAirshipType>(place, out var ship) || ZooAirshipManager.Instance.IsAirshipUnlocked(ship),
    };

    static bool IsZooOpen => GM.Existing is { gameState: GameState.Zoo, IsBetweenPlaces: false } && UIEvents.On && !UIEvents.Urgent
        && UIController.Existing?.uiAnim?.State().Name == "UI_zooOpen" && TutorialController.Instance.IsComplete
        // The card that welcomes a new animal lies over all buttons.
        && AnimalCaptureController.Instance.recentlyCapturedPopupRoot is not { Shown: true }
        // A guide lets the player press only what it points at.
        && Scene.First<WindowScreen>() is null && Scene.First<InputBlocker>() is null && ZooAirshipManager.Instance.IsAtRest;

    public static void Go(string place)
    {
        if (!MayGo(place)) return;
        var races = PVPManager.Instance;
        if (HomeButtons.All.FirstOrDefault(button => button.Name == place) is { } known) known.Click();
        else if (place == Boss) HuntABoss();
        else if (place == Clan) VisitTheClan(races);
        else if (Enum.TryParse<ZooAirshipType>(place, out var ship)) GM.Instance.TransitionZooToZoo(ship);
        else if (races.data.IsTutorialComplete && races.IsEnable()) races.StartMatching();
        else races.ui.ShowMainUI();
    }

    /// <summary>The bosses take turns, as far as their worlds are open. They are found among the missions.</summary>
    static void HuntABoss()
    {
        int[] bosses = [.. Enumerable.Range(0, BossBook.All.Length).Where(static i => ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(BossBook.All[i].World))];
        var missions = MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR)!;
        if (missions.TrackedBossMission is null)
            missions.TrackMission(BossMissionManager.FirstId + bosses[GM.Instance.TotalGameCount % bosses.Length], verifyMission: false);
        UIMissionViewBossPage.UICallback_OnStartBossMission();
    }

    /// <summary>Founds a clan if the player has none. That takes a pet and a name.</summary>
    static void VisitTheClan(PVPManager races)
    {
        var pets = EvolutionManager.Instance;
        if (pets.CurrentAnimalId == "") pets.CurrentAnimalId = AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.animalVariantsMeta[0].id;
        if (races.userData.ClanId > 0) races.ui.ShowClanUI();
        else
            races.net.UpdatePlayerName("[en]Tin Rider",
                _ => races.clanNetController.CreateClan("Tin Riders", ClanChangeAvatarUI.Any, "", _ => races.ui.ShowClanUI()));
    }
}
