namespace Trovano;

// One of them is worth a journey.
public sealed partial class RewardManager
{
    /// <summary>The one to lead to; none when all are of the kind that a list shows well enough.</summary>
    public static RewardInfo? CheckTransition(IEnumerable<RewardInfo> rewards)
    {
        RewardInfo? best = null;
        List<RewardInfo> all = [.. rewards];
        foreach (var reward in all)
            if (IsWorthIt(reward) && (best is null || Rank(reward).CompareTo(Rank(best)) > 0)) best = reward;
        return best?.Type switch
        {
            RewardType.Animal when Home(best) != ZooAirshipManager.Instance.lastAirshipLoaded =>
                all.Find(other => other.Type == RewardType.Animal && other != best && Home(other) != Home(best)) ?? best,
            RewardType.Decoration => all.Where(static r => r.Type == RewardType.Decoration && !r.IsOwn())
                .MinBy(static r => r.GoodsId.Split('_')[0], StringComparer.CurrentCulture),
            _ => best,
        };
    }

    static ZooAirshipType Home(RewardInfo animal) => AnimalManager.Instance.GetAnimalAirshipTypeById(animal.GoodsId);

    static bool IsWorthIt(RewardInfo reward) => Priority(reward.Type) > 0 && !reward.IsOwn()
        && !(reward.Type == RewardType.Animal && AnimalManager.Instance.IsAnimalLocked(reward.GoodsId, true));

    static (int, int, int) Rank(RewardInfo reward) => (Priority(reward.Type), reward.TryDay, reward.SubscribeTryDay);

    static int Priority(RewardType type) => type switch
    {
        // Whoever has not met badges or decorations yet is led there first.
        RewardType.Badge => BadgeManager.Instance.IsEnable() && !BadgeManager.Instance.IsTutorialComplete ? 90 : 10,
        RewardType.BossPresent => 20,
        RewardType.UnlockPoint => 30,
        RewardType.Hat => 40,
        RewardType.Decoration => DecorationManager.Instance.isNeedGuide ? 80 : 50,
        RewardType.Animal => 60,
        RewardType.UnlockArea => 70,
        _ => 0,
    };

    static bool IsMetInTheZoo(RewardType type) =>
        type is RewardType.Animal or RewardType.BabyAnimal or RewardType.UnlockArea or RewardType.UnlockPoint or RewardType.Decoration;

    Steps Present(RewardInfo reward)
    {
        // In a run there is no zoo to lead to: the player meets it when he comes home.
        if (!ZooAirshipManager.Instance.IsAtRest && IsMetInTheZoo(reward.Type)) yield break;
        if (ShowOf(reward) is { } show) yield return All(show);
        else OpenScreenOf(reward);
    }

    Steps? ShowOf(RewardInfo reward) => reward.Type switch
    {
        RewardType.Animal when AnimalManager.Instance.IsAnimalLocked(reward.GoodsId, true) => null,
        RewardType.Animal or RewardType.BabyAnimal => ZooAirshipManager.Instance.ShowAnimal(reward.GoodsId, hideUI: true),
        RewardType.UnlockArea when reward.RewardArea is { } area => Called(done => UnlockAreaManager.Instance.TransitioToMap(area, done)),
        RewardType.Hat => HatManager.Instance.ShowWon([reward.hatIndex]),
        RewardType.Decoration when reward.Won is { } decoration => Called(done => DecorationManager.Instance.UpdateAndSelectDecoration(decoration, done)),
        RewardType.Coin or RewardType.PvpAvatar or RewardType.PvpTicket or RewardType.Buff or RewardType.Diamond => OnStage([reward]),
        _ => null,
    };

    void OpenScreenOf(RewardInfo reward)
    {
        switch (reward.Type)
        {
            case RewardType.Animal:
                ShowUnlockAnimalTips();
                break;
            case RewardType.UnlockPoint:
                UnlockAreaManager.Instance.OpenMapUI();
                break;
            case RewardType.BossPresent:
                SpecialBossManager.Instance.OpenExchangeUI();
                break;
            case RewardType.SpeicalPresent:
                reward.Festival()?.ShowMenuUI("", 0);
                break;
            case RewardType.Badge:
                BadgeManager.Instance.ShowRewardUI(reward.RewardCount, showGuide: true);
                break;
            case RewardType.VipExp:
                VipManager.Instance.vipUIMgr.ShowMainUI();
                break;
        }
    }

    static Steps Called(Action<Action> begin)
    {
        bool done = false;
        begin(() => done = true);
        while (!done) yield return Waits.NextFrame;
    }
}
