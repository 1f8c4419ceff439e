namespace Trovano;

// A promise is written down in the same save as the claim that it answers, and struck out in the same save that gives the
// reward. Whenever the game is closed, the player has it, or gets it at the next start; never both.
public sealed partial class RewardManager
{
    readonly CloudString owedData = new("RewardManager_owed", PersistenceType.Latest);

    IEnumerable<OwedReward> Owed => owedData.Value.Split(';').Select(OwedReward.Parse).OfType<OwedReward>();

    /// <summary>
    /// Promises rewards that are given later: a wheel decides when it is set in motion and gives when it stands still. Call it in the
    /// frame in which the price is paid or the claim is marked.
    /// </summary>
    /// <returns>What <see cref="Pay(IReadOnlyCollection{OwedReward})"/> takes; luck has decided by then.</returns>
    public List<OwedReward> Owe(string source, IEnumerable<RewardInfo> rewards)
    {
        HatManager.Instance.UpdateRandomList();
        var promised = new List<OwedReward>();
        foreach (var reward in rewards.Select(static r => r.ForNow()).Where(static r => !r.IsOwn()))
        {
            OwedReward[] drawn = [.. Drawn(reward).Select(r => new OwedReward(source, r.Promised()))];
            promised.AddRange(drawn);
            // At once, so that luck never promises the same thing again.
            if (drawn.Length > 0) WriteDown([.. Owed, .. drawn]);
        }
        return promised;
    }

    /// <summary>The last thing that luck could bring may have been promised a moment ago.</summary>
    IEnumerable<RewardInfo> Drawn(RewardInfo reward) => reward.Draw().ToList() is { Count: > 0 } lot ? lot : GetReward(reward.Replacement)?.ForNow().Draw() ?? [];

    /// <summary>It is on its way to the player already.</summary>
    internal bool IsPromised(string goodsId) => owedData.Value != "" && Owed.Any(debt => debt.Reward.GoodsId == goodsId);

    /// <summary>Gives what was promised. What fails stays promised, and is tried again at the next start.</summary>
    /// <returns>What the player has got. Of something that can be owned only once, the second brings what replaces it.</returns>
    public List<RewardInfo> Pay(IReadOnlyCollection<OwedReward> promised)
    {
        var given = new List<RewardInfo>();
        var left = Owed.ToList();
        foreach (var debt in promised)
        {
            // Paid already by somebody else who was asked to.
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

    /// <summary>The game was closed before everything was given. The player finds it at the next start, all at once.</summary>
    public Steps PopupQueue()
    {
        if (Pay([.. Owed]) is { Count: > 0 } given) yield return All(OnStage(given));
    }
}
