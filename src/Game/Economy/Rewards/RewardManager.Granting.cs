namespace Trovano;

// Rewards are given at once and shown afterwards: first the list, then the one that the player is led to, then the hats.
public sealed partial class RewardManager
{
    public void HandleRewards(string source, List<RewardInfo>? rewards, Action? callback) => HandleRewards(source, rewards, true, true, callback);

    /// <summary>Gives rewards and shows them. Call this in the frame in which the claim is marked, so that both are saved together.</summary>
    /// <param name="useRewardUI">Shows all rewards on the stage for presents.</param>
    /// <param name="showAni">Leads the player to the best reward: an animal in its pen, a world on the map, a hat on the rider's head.</param>
    public void HandleRewards(string source, List<RewardInfo>? rewards, bool useRewardUI, bool showAni, Action? callback) =>
        Run(ProcessHandleRewards(source, rewards, useRewardUI, showAni, callback));

    /// <summary>Gives the rewards before it returns. The steps are only the show.</summary>
    public Steps ProcessHandleRewards(string source, List<RewardInfo>? rewards, bool useRewardUI, bool showAni, Action? callback)
    {
        var promised = Owe(source, rewards ?? []);
        return PresentAll(promised, useRewardUI, showAni, callback);
    }

    /// <summary>Gives what was promised earlier, and shows it.</summary>
    public Steps PresentAll(IReadOnlyCollection<OwedReward> promised, bool useRewardUI, bool showAni, Action? callback)
    {
        // Chosen before the rewards are given, because afterwards the player owns all of them.
        var best = CheckTransition(promised.Select(static p => p.Reward).Where(reward => showAni || IsMetLater(reward)));
        var given = Pay([.. promised.OrderBy(p => p.Reward.Type == RewardType.Hat ? 2 : p.Reward == best ? 1 : 0)]);
        if (showAni) return Show(given, useRewardUI, best, callback, hats: true);
        if (useRewardUI && best is not null && given.Contains(best)) MeetLater(best);
        return Show(given, useRewardUI, null, callback);
    }

    /// <summary>For code that has given the rewards itself: shows the list, and leads to the last of them.</summary>
    internal void ShowGiven(List<RewardInfo> given) => Run(Show(given, useRewardUI: true, given[^1], null));

    Steps Show(List<RewardInfo> given, bool useRewardUI, RewardInfo? best, Action? callback, bool hats = false)
    {
        if (useRewardUI && given.Count > 0) yield return All(OnStage(given));
        // The list has told already how many badges there are.
        if (best is { Type: RewardType.Badge } && useRewardUI) BadgeManager.Instance.ShowBadgeNoticeTutorial();
        else if (best is { Type: not RewardType.Hat } && given.Contains(best)) yield return All(Present(best));
        if (hats && given.FindAll(static r => r is { Type: RewardType.Hat, IsLent: false }) is { Count: > 0 } won)
        {
            yield return All(ZooAirshipManager.Instance.UntilSeen());
            yield return All(HatManager.Instance.ShowWon(won.ConvertAll(static r => r.hatIndex)));
        }
        callback?.Invoke();
        if (useRewardUI || best is not null) yield return All(TellWhoWaits(given));
    }

    internal void HandleOne(RewardInfo reward, string source, bool isTransition, Action? onAniEnd)
    {
        var given = Pay(Owe(source, [reward]));
        if (isTransition && given.Count > 0)
        {
            Run(PresentFirst(given, onAniEnd));
            return;
        }
        if (given.Find(static one => one.Type == RewardType.Animal) is { } animal) MeetLater(animal);
        onAniEnd?.Invoke();
    }

    Steps PresentFirst(List<RewardInfo> given, Action? onAniEnd)
    {
        yield return All(Present(given[0]));
        onAniEnd?.Invoke();
    }
}
