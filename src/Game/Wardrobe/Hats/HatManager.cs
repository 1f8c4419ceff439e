namespace Trovano;

/// <summary>The player's collection of hats.</summary>
public sealed partial class HatManager : Singleton<HatManager>
{
    public HatDef[] hatList = [];
    public CloudBool[] hatsUnlocked = [];
    public Colour[] rarityColors = [];
    public HatCategory[] categoryOrder = [];

    /// <summary>How many hats are no prize for riding.</summary>
    public int ignoreCount;

    public int numberOfAvailableHats => hatList.Length - ignoreCount;

    /// <summary>The zoo's screen asks all the time.</summary>
    public int numberOfUnlockedHats
    {
        get
        {
            int count = 0;
            for (int i = 0; i < hatList.Length; i++)
                if (hatsUnlocked[i].Value && hatList[i].category != HatCategory.randomHatButton) count++;
            return count;
        }
    }

    [Reported] static int Hats => Existing?.numberOfUnlockedHats ?? 0;

    /// <summary>As the books call it; none without a hat.</summary>
    public string? WornHatName => hatList.ElementAtOrDefault(PlayerCustomizer.Instance.hatIndex)?.Object.Name;

    [Template("Scene/HatManager")]
    static GameObject Build() => new GameObject("HatManager").And<HatManager>(static m =>
    {
        var ranks = Content.Read<HatRanks>("Hats/Ranks");
        (m.experienceRequiredForLevels, m.rarityColors, m.categoryOrder) = (ranks.Steps, ranks.RarityColours, ranks.CategoryOrder);
        m.hatList = [.. HatEntry.ReadAll().Select(static h => h.Build().Get<HatDef>()!)];
        m.xpEffect = EffectTemplates.Of("PickupCollected");
    });

    public override void OnCreate()
    {
        totalExpRequired = experienceRequiredForLevels.Sum();
        ignoreCount = hatList.Count(IsIgnoreCount);
        hatsUnlocked = [.. hatList.Select(static (_, i) => new CloudBool($"hat{i}Unlocked", false, PersistenceType.Highest))];
    }

    public override void OnStart()
    {
        for (int i = 0; i < hatList.Length; i++)
            if (i == 0 || hatList[i].category == HatCategory.randomHatButton) hatsUnlocked[i].Value = true;
        ReplaceLostHat();
    }

    /// <summary>A rank that was counted without its hat is made good, one at every start.</summary>
    void ReplaceLostHat()
    {
        if (Unlocked().Count(static h => h.category == HatCategory.standard) - 1 >= TotalNumberOfHatLevelsGained()) return;
        var locked = Locked(HatCategory.standard);
        if (locked.Count > 0) hatsUnlocked[World.Dice.Pick(locked)].Value = true;
    }

    IEnumerable<HatDef> Unlocked() => hatList.Where((_, i) => hatsUnlocked[i].Value);

    List<int> Locked(HatCategory category) =>
        [.. Enumerable.Range(0, hatList.Length).Where(i => hatList[i].category == category && !hatsUnlocked[i].Value)];

    public bool IsIgnoreCount(HatDef hat) => hat.category != HatCategory.standard;
    public bool IsEquiped(int index) => PlayerCustomizer.Instance.hatIndex == index;

    /// <summary>Owned, or lent for a while.</summary>
    public bool IsHatUnlocked(int index) => (uint)index < (uint)hatList.Length && (hatsUnlocked[index].Value || IsOnTrial(hatList[index]));

    public bool IsHatUnlocked(HatDef hat) => IsHatUnlocked(GetHatIndexByDef(hat));

    static bool IsOnTrial(HatDef hat) => TryManager.Instance.IsRewardTarget(hat.Object.Name);

    public int GetHatIndexByDef(HatDef hat) => Array.IndexOf(hatList, hat);

    /// <summary>-1 if there is none. Asked by buttons all the time: no memory is taken.</summary>
    public int GetHatIndexByName(string name)
    {
        for (int i = 0; i < hatList.Length; i++)
            if (hatList[i].Object.Name == name) return i;
        return -1;
    }

    public HatDef? GetHatByName(string name) => hatList.ElementAtOrDefault(GetHatIndexByName(name));
    public string GetHatNameByIndex(int index) => hatList.ElementAtOrDefault(index)?.hatName ?? "";
    public int GetCategoryIndex(HatCategory category) => Array.IndexOf(categoryOrder, category);
}
