namespace Trovano;

/// <summary>Every screen of the races, for a player who has raced before, and the races themselves.</summary>
sealed class RaceScreenScenes : GameScenes
{
    const int PointsBefore = 720, Animals = 1;

    static Dictionary<string, Action<PVPUIController>> Screens => new()
    {
        ["Lobby"] = static ui => ui.ShowMainUI(),
        ["Hats"] = static ui => ui.ShowChangeRunInfoUI(0),
        ["Animals"] = static ui => ui.ShowChangeRunInfoUI(1),
        ["Tracks"] = static ui => ui.ShowChangeRunInfoUI(2),
        ["Tickets"] = static ui => ui.ShowTicketUI(),
        ["Rules"] = static ui => ui.ShowRuleUI(),
        ["NotYet"] = static ui => ui.ShowPVPRuleDescUI(),
        ["Name"] = static ui => ui.ShowChangeUsernameUI(),
        ["Faces"] = static ui => ui.ShowChangeAvatarUI(),
        ["Profile"] = static ui => ui.ShowPlayerInfoUI(),
        ["Leaderboard"] = static ui => ui.ShowLeaderboardUI(),
        ["Notice"] = static _ => new GameWindow("notice/PvPUpdateRoot").Open(),
        ["DeleteAccount"] = static ui => ui.ShowDeleteAccount(),
        ["Matching"] = static _ => Races.StartMatching(),
        ["RankPrize"] = static ui => ui.ShowRewardUI()
            ?.ShowScoreReward(Races.seasonData.scoreRewards![2], PVPRewardUI.Parse(Races.seasonData.scoreRewards[2].rewards)),
        ["SeasonPrize"] = static ui => ui.ShowRewardUI()
            ?.ShowFinalReward(new() { userFinalRank = 2 }, PVPRewardUI.Parse(Races.seasonData.scoreRewards![3].rewards)),
    };

    static PVPManager Races => PVPManager.Instance;
    static IEnumerable<string> Names => Screens.Keys;
    static IEnumerable<string> Lands => PVPSceneData.ReadAll().Select(static scene => scene.TargetArea.ToString()).Distinct();

    /// <summary>The matching is seen early, because the race begins as soon as rivals are found.</summary>
    [Scene(ForEach = nameof(Names))] void Screen(string name) => Meet(name == "Matching" ? 0.5f : 5, () =>
    {
        // The server gives no points for races that nobody rode.
        (Races.userData.currentScore, Races.userData.bestScore) = (PointsBefore, PointsBefore);
        Screens[name](Races.ui);
    });

    /// <summary>A player who has never raced is led to the shop of races.</summary>
    [Scene]
    void Guide() => Meet(7, static () =>
    {
        EvolutionManager.Instance.CurrentAnimalId = AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.animalVariantsMeta[0].id;
        Races.data.DebugBeginGuide();
        Races.ui.StartGuide();
        Races.Run(Press());
    });

    static Steps Press()
    {
        yield return Waits.Until(static () => UIController.Instance.inputBlocker is { Object.Shown: true });
        Races.ui.ShowMainUI();
        yield return Waits.Until(static () => Scene.First<PVPMainUI>() is { btnAnimal.Parent.Name: "AlwaysPressable" });
        yield return Waits.RealSeconds(0.5f);
        Races.ui.ShowChangeRunInfoUI(Animals);
    }

    [Scene(ForEach = nameof(Lands))] void Race(string land) => Ride(land, 22, static () => { });

    [Scene] void Result() => Ride("Savannah", 28, static () => Races.Later(9, Player.Instance.FallCrash));

    /// <summary>Starts a race through the matching, as any player does.</summary>
    void Ride(string land, float seconds, Action begun) => Meet(seconds, () =>
    {
        CheatOptions.Current.IsInvincible = true;
        var area = Enum.Parse<Area>(land);
        QuickRun.OpenAll(area);
        var ship = ZooAirshipUpgradeManager.Instance.upgradeControllers.OfType<ZooAirshipUpgradeControllerRegular>().First();
        for (int world = 0; world < ship.AreaCount && !ship.IsAreaUnlocked(area); world++) ship.UnlockWorld();
        Races.data.StartingArea = land;
        Races.StartMatching();
        Races.Run(WhenRiding(begun));
    });

    static Steps WhenRiding(Action begun)
    {
        yield return Waits.Until(static () => PVPManager.IsRacing && GM.Instance.gameState == GameState.Game);
        Scene.Add(new GameObject("finger").And<PlayingFinger>(static f => f.staysOn = true));
        yield return Waits.Until(static () => Player.Instance.state == PlayerState.riding);
        begun();
    }

    void Meet(float seconds, Action then)
    {
        PreparedSaves.Begin("late");
        PublisherLink.Publisher.Rules.Promotions = [];
        OpenGame();
        OnArrival(() => GM.Instance.Run(LogIn(then)));
        Seconds = seconds + 6;
    }

    static Steps LogIn(Action then)
    {
        UIPopupManager.Instance.StopPopup();
        yield return Waits.Until(Races.IsEnable);
        bool isKnown = false;
        Races.net.UpdatePlayerName($"[{Texts.Language}]Hanna", _ => isKnown = true);
        while (!isKnown) yield return Waits.NextFrame;
        then();
    }
}
