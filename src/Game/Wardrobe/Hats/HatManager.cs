namespace Trovano;

/// <summary>The player's collection of hats.</summary>
public sealed partial class HatManager : Singleton<HatManager>
{
    public HatDef[] hatList = [];
    public CloudBool[] hatsUnlocked = [];
    public Colour[] rarityColors = [];
    public HatCategory[] categoryOrder = [];

    /// <summary>How many hats can't be won by riding.</summary>
    public int ignoreCount;

    public int numberOfAvailableHats => hatList.Length - ignoreCount;

    /// <summary>Counted without allocating memory, because the zoo's screen asks for this all the time.</summary>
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

    /// <summary>The id of the worn hat, for reports; null without a hat.</summary>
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

    /// <summary>If a rank was counted but its hat was never given, the player gets it now. One hat is replaced at every start.</summary>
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

    /// <summary>True for a hat that the player owns or has on trial.</summary>
    public bool IsHatUnlocked(int index) => (uint)index < (uint)hatList.Length && (hatsUnlocked[index].Value || IsOnTrial(hatList[index]));

    public bool IsHatUnlocked(HatDef hat) => IsHatUnlocked(GetHatIndexByDef(hat));

    static bool IsOnTrial(HatDef hat) => TryManager.Instance.IsRewardTarget(hat.Object.Name);

    public int GetHatIndexByDef(HatDef hat) => Array.IndexOf(hatList, hat);

    /// <summary>The index of a hat; -1 if there is none with this name. Buttons ask for this all the time, so it allocates no memory.</summary>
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
