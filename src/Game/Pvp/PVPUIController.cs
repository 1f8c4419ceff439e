namespace Trovano;

/// <summary>Opens every screen of the races, and leads new racers through them.</summary>
public sealed partial class PVPUIController : Component
{
    /// <summary>The points at which a season's ranks begin.</summary>
    public static readonly int[] Ranks = [100, 250, 450, 700, 1000];

    readonly GameWindow main = new("PVP/PVPMainUI"), matching = new("PVP/PVPMatchingUI"), userName = new("PVP/PVPChangeUsernameUI"), avatar = new("PVP/PVPChangeAvatarUI"),
        playerInfo = new("PVP/PVPPlayerInfoUI"), runInfo = new("PVP/PVPChangeRunInfoUI"), result = new("PVP/PVPResultUI"), leaderboard = new("PVP/PVPLeaderboardUI"),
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

    /// <summary>The way in, wherever the player comes from: to what he lacks, to his name, or to the lobby.</summary>
    public void ShowMainUI()
    {
        if (GM.Instance.gameState is not (GameState.Zoo or GameState.Game)) return;
        if (!Races.IsPvPAvailable()) ShowPVPRuleDescUI();
        else if (!Races.IsEnable()) OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
        else if (Races.data.IsTutorialComplete || Races.userData.playerName != "") main.Open();
        else
        {
            ShowChangeUsernameUI()?.TutorialMode();
            Report.Step(ThinkingDataTutorialConstants.PVP_CLICK);
        }
    }

    GameWindow[] Windows => [main, playerInfo, leaderboard, matching, userName, avatar, runInfo, deleteAccount, result, reward];

    /// <summary>At once: the player goes elsewhere.</summary>
    public void HideAllUI(GameObject? exceptObject)
    {
        foreach (var window in Windows)
            if (window.Screen is { } screen && screen != exceptObject) screen.Destroy();
    }

    /// <summary>Somebody without a name or an account has nothing left to do there. After a race that leads home: nothing else is on the screen.</summary>
    internal void LeaveTheRaces(GameObject? exceptObject)
    {
        HideAllUI(exceptObject);
        if (GM.Instance.gameState == GameState.Game) GM.Instance.TransitionGameToZoo();
    }

    /// <summary>Under the sea others are ridden than on land, and some players have hardly any there.</summary>
    bool hasSteeds = true;

    internal void CountSteeds() => hasSteeds = Races.data.GetAvalibaleAnimals().Count >= PVPDataController.PVP_ANIMAL_MIN_COUNT;

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.HIDE_ALL_POPUP, this, data => HideAllUI(EventDataUtils.GetValue<GameObject?>(data, null)));
        HomeButtons.Add(new("Race", HomePlace.Live, 3, "finish")
        {
            Shown = () => PVPOnlineData.HasRaces && Races.IsEnable() && (isGuiding || Races.data.IsTutorialComplete && hasSteeds),
            ToTake = static () => Races.PrizesToTake, Click = ShowMainUI,
        });
    }

    /// <summary>Of a rank that begins at so many points.</summary>
    public static string RankName(int needScore) => Array.IndexOf(Ranks, needScore) is >= 0 and var rank ? Texts.Get($"PvPRank{rank + 1}") : "–";

    /// <summary>Below the first rank there is an empty one.</summary>
    public static Sprite GetRankSprite(int score) => new($"raceRank{Array.FindLastIndex(Ranks, needed => score >= needed) + 1}");
}
