namespace Trovano;

// Giving hats to the player. A hat is saved as his before he is shown it.
public sealed partial class HatManager
{
    /// <summary>Gives the player a hat. Returns false if he owns it already; one that is only on trial becomes his.</summary>
    public bool UnlockSpecificHat(int index)
    {
        if (index <= 0 || index >= hatList.Length || hatsUnlocked[index].Value) return false;
        Own(index);
        return true;
    }

    public void UnlockHat(string name) => Grant([GetHatIndexByName(name)]);

    public void UnlockHatsByCategory(HatCategory category)
    {
        foreach (int hat in Locked(category)) hatsUnlocked[hat].Value = true;
    }

    /// <summary>Gives the player all of these hats that he lacks, saves that, and returns them.</summary>
    public List<int> Grant(IEnumerable<int> hats)
    {
        List<int> won = [.. hats.Where(UnlockSpecificHat)];
        if (won.Count > 0) Cloud.Provider.Storage.Save();
        return won;
    }

    void Own(int index)
    {
        hatsUnlocked[index].Value = true;
        AchievementManager.Instance.CheckAchievement(AchievementType.UnlockHat);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.RECHARGE_DATA_CHANGE);
    }

    public void UnlockAllHat()
    {
        foreach (var flag in hatsUnlocked) flag.Value = true;
        Cloud.Provider.Storage.Save();
        AchievementManager.Instance.CheckAchievement(AchievementType.UnlockHat);
    }

    public void ResetAllHat()
    {
        foreach (var flag in hatsUnlocked) flag.Reset();
        Cloud.Provider.Storage.Save();
    }
}
