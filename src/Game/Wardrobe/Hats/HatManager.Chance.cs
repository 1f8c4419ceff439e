namespace Trovano;

// Hats that chance chooses.
public sealed partial class HatManager
{
    const int CommonHatsFirst = 3;

    readonly List<int> randomPool = [];

    /// <summary>Promised to the player, but not granted yet: the next draw of the same payout must not promise them again.</summary>
    readonly HashSet<int> drawn = [];

    /// <summary>A new payout begins.</summary>
    public void UpdateRandomList()
    {
        drawn.Clear();
        RefillPool();
    }

    /// <summary>Whether there is still one to win.</summary>
    public bool HasRandomHat()
    {
        RefillPool();
        return randomPool.Count > 0;
    }

    public int PickOneRandomHat()
    {
        randomPool.RemoveAll(hat => hatsUnlocked[hat].Value);
        if (randomPool.Count == 0) RefillPool();
        if (randomPool.Count == 0) return -1;
        int picked = World.Dice.Pick(randomPool);
        randomPool.Remove(picked);
        drawn.Add(picked);
        return picked;
    }

    void RefillPool()
    {
        randomPool.Clear();
        randomPool.AddRange(Locked(HatCategory.standard).Where(hat => !drawn.Contains(hat)));
    }

    /// <summary>The index of a hat of this kind that is the player's now; -1 if he has them all.</summary>
    public int UnlockRandomHat(HatCategory category)
    {
        var available = Locked(category);
        if (available.Count == 0)
        {
            Log.Info("No hats are available to unlock");
            return -1;
        }
        int won = Choose(category, available);
        Own(won);
        return won;
    }

    int Choose(HatCategory category, List<int> available)
    {
        if (category != HatCategory.standard) return World.Dice.Pick(available);
        int owned = hatList.Where((hat, i) => hat.category == category && hatsUnlocked[i].Value).Count();
        var common = available.FindAll(i => hatList[i].rarity == 0);
        return World.Dice.Pick(owned <= CommonHatsFirst && common.Count > 0 ? common : available);
    }

    /// <summary>For riders who like surprises: rare hats come up more often.</summary>
    public int GetRandomUnlockedHatScaledByRarity()
    {
        var draw = new List<int>();
        for (int i = 0; i < hatList.Length; i++)
        {
            if (!IsHatUnlocked(i) || hatList[i].category == HatCategory.randomHatButton) continue;
            for (int ticket = 0; ticket <= hatList[i].rarity; ticket++) draw.Add(i);
        }
        if (draw.Count > 0) return World.Dice.Pick(draw);
        Log.Info("No hats are available");
        return 0;
    }
}
