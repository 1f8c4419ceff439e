namespace Trovano;

// A promise is saved together with the claim that it answers, and removed in the same save that gives the reward. Whenever the game is
// closed, the player either has the reward or gets it at the next start, but never both.
public sealed partial class RewardManager
{
    readonly CloudString owedData = new("RewardManager_owed", PersistenceType.Latest);

    IEnumerable<OwedReward> Owed => owedData.Value.Split(';').Select(OwedReward.Parse).OfType<OwedReward>();

    /// <summary>
    /// Promises rewards that are given later: a wheel decides when it is set in motion, and gives when it stands still. Call this in the
    /// frame in which the price is paid or the claim is marked.
    /// </summary>
    /// <returns>The rewards to hand to <see cref="Pay(IReadOnlyCollection{OwedReward})"/>. Those that depend on luck are drawn by now.</returns>
    public List<OwedReward> Owe(string source, IEnumerable<RewardInfo> rewards)
    {
        HatManager.Instance.UpdateRandomList();
        var promised = new List<OwedReward>();
        foreach (var reward in rewards.Select(static r => r.ForNow()).Where(static r => !r.IsOwn()))
        {
            OwedReward[] drawn = [.. Drawn(reward).Select(r => new OwedReward(source, r.Promised()))];
            promised.AddRange(drawn);
            // Saved at once, so that the next draw does not promise the same thing again.
            if (drawn.Length > 0) WriteDown([.. Owed, .. drawn]);
        }
        return promised;
    }

    /// <summary>Draws a reward that depends on luck. If nothing is left to draw, its replacement is taken.</summary>
    IEnumerable<RewardInfo> Drawn(RewardInfo reward) =>
        reward.Draw().ToList() is { Count: > 0 } lot ? lot : GetReward(reward.Replacement)?.ForNow().Draw() ?? [];

    /// <summary>Whether this reward is promised to the player already.</summary>
    internal bool IsPromised(string goodsId) => owedData.Value != "" && Owed.Any(debt => debt.Reward.GoodsId == goodsId);

    /// <summary>Gives what was promised. If that fails, the promise stays, and is tried again at the next start.</summary>
    /// <returns>What the player has really got. If he owns a reward by now, its replacement is in the list.</returns>
    public List<RewardInfo> Pay(IReadOnlyCollection<OwedReward> promised)
    {
        var given = new List<RewardInfo>();
        var left = Owed.ToList();
        foreach (var debt in promised)
        {
            // Other code has paid this promise already.
            int place = left.FindIndex(other => other.ToString() == debt.ToString());
            if (place < 0) continue;
            try
            {
                foreach (var reward in debt.Reward.ForNow().Draw().Where(static r => !r.IsOwn()))
                {
                    reward.Grant(debt.Source);
                    given.Add(reward);
                }
                left.RemoveAt(place);
            }
            catch (Exception error)
            {
                Log.Error($"The reward {debt} could not be given", error);
            }
        }
        WriteDown(left);
        return given;
    }

    void WriteDown(List<OwedReward> owed)
    {
        owedData.Value = string.Join(';', owed);
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Gives everything that was still owed when the game was closed, and shows it at once.</summary>
    public Steps PopupQueue()
    {
        if (Pay([.. Owed]) is { Count: > 0 } given) yield return All(OnStage(given));
    }
}
