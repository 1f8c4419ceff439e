namespace Trovano;

// A hat is the player's once its flag is saved. Only then is it shown to him.
public sealed partial class HatManager
{
    /// <summary>True for a hat that the player did not own yet; one that is only lent becomes his.</summary>
    public bool UnlockSpecificHat(int index)
    {
        if (index <= 0 || index >= hatList.Length || hatsUnlocked[index].Value) return false;
        Own(index);
        return true;
    }

    public void UnlockHat(string name)
    {
        int index = GetHatIndexByName(name);
        if (index < 0) return;
        hatsUnlocked[index].Value = true;
        Cloud.Provider.Storage.Save();
        AchievementManager.Instance.CheckAchievement(AchievementType.UnlockHat);
    }

    public void UnlockHatsByCategory(HatCategory category)
    {
        foreach (int hat in Locked(category)) hatsUnlocked[hat].Value = true;
    }

    /// <summary>Grants all that are new, saves them, and tells which they were.</summary>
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
        // Offers that sell it go.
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
