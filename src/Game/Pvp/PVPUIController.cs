namespace Trovano;

/// <summary>Opens every screen of the races, and leads new players through them.</summary>
public sealed partial class PVPUIController : Component
{
    /// <summary>The points at which the ranks of a season begin.</summary>
    public static readonly int[] Ranks = [100, 250, 450, 700, 1000];

    readonly GameWindow main = new("PVP/PVPMainUI"), matching = new("PVP/PVPMatchingUI"),
        userName = new("PVP/PVPChangeUsernameUI"), avatar = new("PVP/PVPChangeAvatarUI"),
        playerInfo = new("PVP/PVPPlayerInfoUI"), runInfo = new("PVP/PVPChangeRunInfoUI"),
        result = new("PVP/PVPResultUI"), leaderboard = new("PVP/PVPLeaderboardUI"),
        game = new("PVP/PVPGameUI"), reward = new("PVP/PVPRewardUI"), deleteAccount = new("PVP/PVPDeleteAccountUI"), ticket = new("PVP/PVPTicketUI"),
        rule = new("PVP/PVPRuleUI"), ruleDesc = new("PVP/PVPRuleDescUI");

    static PVPManager Races => PVPManager.Instance;

    public PVPMatchingUI? MatchingUI => matching.Screen?.Get<PVPMatchingUI>();
    public bool IsRewardShown => reward.IsOpen;

    public PVPMatchingUI? ShowMatchingUI() => matching.Open<PVPMatchingUI>();
    public PVPChangeUsernameUI? ShowChangeUsernameUI() => userName.Open<PVPChangeUsernameUI>();
    public PVPRewardUI? ShowRewardUI() => reward.Open<PVPRewardUI>();
    public PVPRuleDescUI? ShowPVPRuleDescUI() => ruleDesc.Open<PVPRuleDescUI>();
    public void ShowChangeAvatarUI() => avatar.Open();
    public void ShowPlayerInfoUI() => playerInfo.Open();
    public void ShowLeaderboardUI() => leaderboard.Open();
    public void ShowDeleteAccount() => deleteAccount.Open();
    public void ShowTicketUI() => ticket.Open();
    public void ShowRuleUI() => rule.Open();
    public void ShowGameUI() => game.Open();
    public void HideGameUI() => game.Close();
    public void ShowChangeRunInfoUI(int tab) => runInfo.Open<PVPChangeRunInfoUI>()?.SetTab(tab);

    public PVPResultUI? ShowResultUI()
    {
        var screen = result.Open<PVPResultUI>();
        screen?.ShowWaitForResult();
        return screen;
    }

    /// <summary>Opens what the player needs first: the list of what he still lacks, the choice of a name, or the lobby.</summary>
    public void ShowMainUI()
    {
        if (GM.Instance.gameState is not (GameState.Zoo or GameState.Game)) return;
        if (!Races.IsPvPAvailable()) ShowPVPRuleDescUI();
        else if (!Races.IsEnable())
        {
            // Whoever has only just got his pet has no account yet; the guide fetches him one.
            if (!StartGuide()) OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
        }
        else if (Races.data.IsTutorialComplete || Races.userData.playerName != "") main.Open();
        else
        {
            ShowChangeUsernameUI()?.TutorialMode();
            Report.Step(ThinkingDataTutorialConstants.PVP_CLICK);
        }
    }

    GameWindow[] Windows => [main, playerInfo, leaderboard, matching, userName, avatar, runInfo, deleteAccount, result, reward];

    /// <summary>Destroys all windows at once, because the player goes elsewhere.</summary>
    public void HideAllUI(GameObject? exceptObject)
    {
        foreach (var window in Windows)
            if (window.Screen is { } screen && screen != exceptObject) screen.Destroy();
    }

    /// <summary>
    /// For players without a name or an account, who have nothing left to do here. After a race this leads home, because
    /// there is nothing else on the screen.
    /// </summary>
    internal void LeaveTheRaces(GameObject? exceptObject)
    {
        HideAllUI(exceptObject);
        if (GM.Instance.gameState == GameState.Game) GM.Instance.TransitionGameToZoo();
    }

    /// <summary>Whether the player has enough animals to race from this ship. In the ocean he rides others than on land, and may have hardly any.</summary>
    bool hasSteeds = true;

    internal void CountSteeds() => hasSteeds = Races.data.GetAvalibaleAnimals().Count >= PVPDataController.PVP_ANIMAL_MIN_COUNT;

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.HIDE_ALL_POPUP, this, data => HideAllUI(EventDataUtils.GetValue<GameObject?>(data, null)));
        HomeButtons.Add(new("Race", HomePlace.Live, 3, "finish")
        {
            Shown = () => PVPOnlineData.HasRaces && Races.IsEnable() && (isGuiding || Races.data.IsTutorialComplete && hasSteeds),
            ToTake = static () => Races.PrizesToTake + (Races.IsOwedForLastSeason ? 1 : 0), Click = ShowMainUI,
        });
    }

    /// <summary>The name of the rank that begins at this number of points.</summary>
    public static string RankName(int needScore) => Array.IndexOf(Ranks, needScore) is >= 0 and var rank ? Texts.Get($"PvPRank{rank + 1}") : "–";

    /// <summary>The picture of a rank. Below the first rank it is an empty one.</summary>
    public static Sprite GetRankSprite(int score) => new($"raceRank{Array.FindLastIndex(Ranks, needed => score >= needed) + 1}");
}
