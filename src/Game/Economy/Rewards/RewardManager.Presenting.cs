namespace Trovano;

// The player is led to one of his rewards.
public sealed partial class RewardManager
{
    /// <summary>The reward to lead to; null if a list is enough for all of them.</summary>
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

    static bool IsWorthIt(RewardInfo reward) => reward.Kind.Priority() > 0 && !reward.IsOwn()
        && !(reward.Type == RewardType.Animal && AnimalManager.Instance.IsAnimalLocked(reward.GoodsId, true));

    static (int, int, int) Rank(RewardInfo reward) => (reward.Kind.Priority(), reward.TryDay, reward.SubscribeTryDay);

    Steps Present(RewardInfo reward)
    {
        // During a ride the zoo cannot be shown. The player meets the animal when he comes home.
        if (!ZooAirshipManager.Instance.CanWelcome && reward.Kind.IsMetInTheZoo) yield break;
        if (reward.Kind.Show(reward) is { } show) yield return All(show);
        else reward.Kind.Open?.Invoke(reward);
    }

    Routine? later;

    /// <summary>Animals and decorations can be shown later. The first decoration can't: a guide helps the player to put it up himself.</summary>
    static bool IsMetLater(RewardInfo reward) => reward.Type == RewardType.Animal || reward.Type == RewardType.Decoration && !BadgeManager.Instance.IsGuiding;

    /// <summary>A page that has more to give stays open. The player is led to the reward when he leaves it.</summary>
    void MeetLater(RewardInfo reward)
    {
        later?.Stop();
        later = Run(MeetOnDeck(reward));
    }

    Steps MeetOnDeck(RewardInfo reward)
    {
        while (IsOnStage || UIBackController.Here is { HasWindow: true } || !ZooAirshipManager.Instance.IsAtRest)
        {
            // If the player sets out on a ride first, he finds the animal in its pen later.
            if (ZooAirshipManager.Instance.GetAirship() is null) yield break;
            yield return NextFrame;
        }
        yield return All(Present(reward));
    }

    internal static Steps Called(Action<Action> begin)
    {
        bool done = false;
        begin(() => done = true);
        while (!done) yield return Waits.NextFrame;
    }
}
