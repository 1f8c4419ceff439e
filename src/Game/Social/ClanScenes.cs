/*
 * Sets up the pictures of the clan and friend screens, mostly with data from ClanSamples instead
 * of the server's. Show opens the game and runs a step once the player has arrived; InAClan builds
 * on it, makes the player a member and opens the clan's panel on a chosen tab. Tell does the same
 * as Show with an earlier picture. In and Wide run an existing scene in another language or size.
 * Most steps run later than the scene's method itself, so what they need must be set up inside
 * them.
 */
namespace Trovano;

/// <summary>Every screen of clans and friends, over a zoo, in the language of the computer.</summary>
sealed class ClanScenes : GameScenes
{
    static PVPManager Pvp => PVPManager.Instance;
    /// <summary>
    /// Can be used only once OpenClan or ShowClanUI has made the panel, so the steps that use it
    /// come after one of these.
    /// </summary>
    static ClanPanelUI Panel => Pvp.ui.clanPanelUI!;

    /// <summary>
    /// The step runs half a second after the season's config has been answered, whatever the answer
    /// was.
    /// </summary>
    void Show(Action then)
    {
        OpenGame();
        OnArrival(() =>
        {
            Pvp.data.CreateID();
            Pvp.GetSeasonConfig(_ => Pvp.clanNetController.Later(0.5f, then));
        });
        // Set at once and not in the step, so a caller can replace it after Show returns.
        Seconds = 9;
    }

    /// <summary>The picture is taken earlier, because a card that only tells something soon leaves.</summary>
    void Tell(Action card)
    {
        Show(card);
        // Must follow Show, which sets 9.
        Seconds = 6.5f;
    }

    /// <summary>
    /// The optional step runs last, over a panel that already shows the sample clan on the chosen
    /// tab.
    /// </summary>
    void InAClan(Action? then = null, bool leads = false, int tab = 0) => Show(() =>
    {
        // Comes before OpenClan, so that the panel opens for a player who has a clan. It runs
        // again ahead of the optional step, because an answer without a clan resets userData to
        // -1.
        Belong();
        Pvp.clanMissionController.InitMission(ClanSamples.Missions(done: false), null);
        Pvp.ui.OpenClan();
        Panel.Show(ClanSamples.Full(leads));
        Panel.PickTab(tab);
        // Waits until the server has answered that it does not know this clan.
        if (then is not null) Panel.Later(0.5f, Belong + then);
    });

    /// <summary>
    /// The same id, count, name and emblem as in ClanSamples.Full; change them together.
    /// </summary>
    static void Belong() => (Pvp.userData.ClanId, Pvp.userData.ClanMemberNum, Pvp.userData.ClanName, Pvp.userData.ClanAvatar) =
        (1001, 20, "Savannenfüchse & Cie.", "clanavatar0014");

    [Scene] void ClanFind() => Show(static () => Pvp.ui.ShowClanUI());
    /// <summary>
    /// Waits a second, so that the panel of suggested clans is there to be found.
    /// </summary>
    [Scene] void ClanAsked() => Show(static () => Pvp.ui.ShowClanUI()!.Later(1, static () => SceneSearch.First<RandomClanPanel>()!.Asked()));
    [Scene] void ClanOwn() => InAClan();
    [Scene] void ClanYoung() => InAClan(static () =>
    {
        // Belong has just set 20 members, so the count is put right before the clan of one is
        // shown.
        Pvp.userData.ClanMemberNum = 1;
        Panel.Show(ClanSamples.Young);
    });
    /// <summary>
    /// The clicked member comes from a second copy of the sample, not from the list that the panel
    /// holds.
    /// </summary>
    [Scene] void ClanLeader() => InAClan(static () => Panel.GetClanInfoUI()!.Click(ClanSamples.Full(true).InOrder.First()), leads: true);
    [Scene] void ClanMissions() => InAClan(static () =>
    {
        // The sample missions are put in again half a second after the tab was opened, in place of
        // whatever came in meanwhile.
        Panel.PickTab(1);
        Panel.Later(0.5f, static () =>
        {
            Pvp.clanMissionController.InitMission(ClanSamples.Missions(done: false), null);
            // Leaves the page and comes back to it, so that it is entered with the missions just
            // put in.
            Panel.PickTab(0);
            Panel.PickTab(1);
        });
    });
    /// <summary>
    /// The tab number must be 2 here, so that the tournament's page has been picked before the step
    /// asks for it.
    /// </summary>
    [Scene] void ClanTournament() => InAClan(static () => Panel.GetClanTournamentUI()!.Show(ClanSamples.Tournament(2)), tab: 2);
    /// <summary>
    /// Round 0 with entered 0: the tournament starts in a day and the clan has not enrolled.
    /// </summary>
    [Scene] void ClanTournamentEnter() => InAClan(static () => Panel.GetClanTournamentUI()!.Show(ClanSamples.Tournament(0, entered: 0)), tab: 2);
    [Scene] void ClanTournamentOver() => InAClan(static () => Panel.GetClanTournamentUI()!.Show(ClanSamples.Tournament(4, over: true)), tab: 2);
    /// <summary>
    /// The sample has to be over, else its claimStatus is 0 and its rank is empty.
    /// </summary>
    [Scene] void ClanPrizes() => InAClan(static () => Panel.ShowClanTournamentRewardUI(-1, ClanSamples.Tournament(4, over: true).rewardsInfo!));
    /// <summary>What was won and not taken.</summary>
    [Scene] void ClanLate() => InAClan(static () => new GameWindow("EventEnds").Open<EventEndsScreen>()!
        .Show(["clanWeekOfMissions", "clanTournament"], RewardManager.Instance.GetRewards("badgex10", "rewardcoinx12", "buff_clandiscount")));
    [Scene] void ClanShop() => InAClan(static () => Panel.ShowClanTournamentShop());
    [Scene] void ClanBest() => InAClan(static () => Panel.ShowRankClanUI());
    [Scene] void ClanMissionRules() => InAClan(static () => new GameWindow("Clan/ClanMissionDesc").Open());
    [Scene] void ClanTournamentRules() => InAClan(static () => new GameWindow("Clan/ClanTournamentDesc").Open());
    [Scene] void ClanMessages() => InAClan(static () => new GameWindow("Clan/ClanMessageListUI").Open<ClanMessageListUI>()!.Show(ClanSamples.Messages));
    [Scene] void ClanFound() => Show(static () => new GameWindow("Clan/CreateClanPanel").Open<CreateClanPanel>()!.Show());
    [Scene]
    void ClanEmblems() => Show(static () => new GameWindow("Clan/ClanChangeAvatarUI").Open<ClanChangeAvatarUI>()!.Show("clanavatar0003", static _ => { }));
    [Scene] void ClanFounded() => InAClan(static () => Panel.ShowFullScreenUI(Texts.Get("clan_create_success"), "clanavatar0020"));
    [Scene] void ClanLeave() => InAClan(static () => Panel.ShowLeaveClanUI(false));
    [Scene] void ClanCardThanks() => Tell(static () => GeneralNotificationItem.Show(ClanSamples.Card(4)));
    [Scene] void ClanCardInvitation() => Show(static () => BeInviteToJoinClanItem.Show(ClanSamples.Card(5)));
    [Scene]
    void ClanCardInvitationElsewhere() => Show(static () =>
    {
        // Show alone gives the player no clan. With one, the answer to the invitation is that of
        // somebody who already belongs elsewhere.
        Belong();
        BeInviteToJoinClanItem.Show(ClanSamples.Card(5));
        // Finds the button by its path in the interface, so renaming one of these objects breaks
        // the scene.
        UIController.Instance.uiAnim!.Object.Find("Invitation/Answers/Accept")!.Get<Button>()!.Click.Invoke();
    });
    [Scene] void ClanCardWelcome() => Tell(static () => JoinRequestResponseItem.Show(ClanSamples.Card(6)));
    /// <summary>
    /// The card comes 3 seconds after the step, which itself waits for the panel, so it lies over a
    /// finished page and still falls within the 9 seconds.
    /// </summary>
    [Scene] void ClanCardOverItsPage() => InAClan(static () => Panel.Later(3, static () => JoinRequestResponseItem.Show(ClanSamples.Card(6))));
    [Scene] void ClanCardRound() => Tell(TournamentNotiItem.Show);

    [Scene] void ClanFindGerman() => In("de", ClanFind);
    [Scene] void ClanFindArabic() => In("ar", ClanFind);
    [Scene] void ClanFindWide() => Wide(ClanFind);
    [Scene] void ClanYoungGerman() => In("de", ClanYoung);
    [Scene] void ClanLeaderGerman() => In("de", ClanLeader);
    [Scene] void ClanLeaderArabic() => In("ar", ClanLeader);
    [Scene] void ClanLeaderJapanese() => In("ja", ClanLeader);
    [Scene] void ClanLeaderWide() => Wide(ClanLeader);
    [Scene] void ClanMissionsGerman() => In("de", ClanMissions);
    [Scene] void ClanMissionsArabic() => In("ar", ClanMissions);
    [Scene] void ClanMissionsJapanese() => In("ja", ClanMissions);
    [Scene] void ClanTournamentGerman() => In("de", ClanTournament);
    [Scene] void ClanTournamentArabic() => In("ar", ClanTournament);
    [Scene] void ClanTournamentJapanese() => In("ja", ClanTournament);
    [Scene] void ClanRulesGerman() => In("de", ClanTournamentRules);
    [Scene] void ClanMessagesArabic() => In("ar", ClanMessages);
    [Scene] void ClanCardGerman() => In("de", ClanCardInvitation);

    /// <summary>
    /// The language is set before the scene runs, so that texts fetched while its screens are built
    /// are already in it.
    /// </summary>
    static void In(string language, Action scene)
    {
        Texts.Language = language;
        scene();
    }

    /// <summary>
    /// Changes only the size; the time of the picture stays as the scene has set it.
    /// </summary>
    void Wide(Action scene)
    {
        scene();
        Size = (1600, 900);
    }

    /// <summary>
    /// Twelve friends, of whom numbers 0, 3, 6 and 9 have no clan.
    /// </summary>
    [Scene] void Friends() => Show(static () => Pvp.ui.GetFriendListUI()!.Show([.. Enumerable.Range(0, 12).Select(ClanSamples.Friend)]));
    [Scene] void FriendsWide() => Wide(() => Show(static () =>
    {
        var screen = Pvp.ui.GetFriendListUI()!;
        screen.Show([.. Enumerable.Range(0, 12).Select(ClanSamples.Friend)]);
        // Number 3 is one of those without a clan, so this opens the details of such a friend.
        screen.FriendItemOnClick(ClanSamples.Friend(3));
    }));
    [Scene]
    void FriendsClan() => Show(static () => new GameWindow("Friend/FriendClanInfoPanel").Open<FriendClanInfoUI>()!.Show(ClanSamples.Full(leads: false)));
    /// <summary>
    /// Gives the screen no sample friends, unlike the scenes above.
    /// </summary>
    [Scene] void FriendsNone() => Show(static () => Pvp.ui.ShowPlayerFriendUI());
}
