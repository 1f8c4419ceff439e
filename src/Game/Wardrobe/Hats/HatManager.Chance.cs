namespace Trovano;

// Hats that are drawn at random.
public sealed partial class HatManager
{
    const int CommonHatsFirst = 3;

    readonly List<int> randomPool = [];

    /// <summary>Hats that were promised to the player but not given yet. The next draw of the same payout must not promise them again.</summary>
    readonly HashSet<int> drawn = [];

    /// <summary>Begins a new payout.</summary>
    public void UpdateRandomList()
    {
        drawn.Clear();
        RefillPool();
    }

    /// <summary>True if there is still a hat to win.</summary>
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
        randomPool.AddRange(Free(HatCategory.standard).Where(hat => !drawn.Contains(hat)));
    }

    /// <summary>The locked hats that no earlier reward has promised. A wheel that still turns has promised its hat already.</summary>
    List<int> Free(HatCategory category) => Locked(category).FindAll(hat => !RewardManager.Instance.IsPromised(hatList[hat].Object.Name));

    /// <summary>Gives the player a random hat of this kind and returns its index; -1 if he has them all.</summary>
    public int UnlockRandomHat(HatCategory category)
    {
        var available = Free(category);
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

    /// <summary>A random hat that the player owns, for the random hat in his wardrobe. Rare hats come up more often.</summary>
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
