namespace Trovano;

/// <summary>The differences between the editions of the game. Features ask for them here. The lists come from Editions.json.</summary>
public sealed class FeatureDifferencesManager : Singleton<FeatureDifferencesManager>
{
    public HatCategory[] categoryIgnore = [];
    public string[] hintIgnore = [];
    public int[] missionsIgnore = [];

    /// <summary>Below this level of the regular ship the player need not wait for new missions.</summary>
    public int freeCheckMissionLevel = 3;

    [Template("Ostrix/Prefabs/Manager/FeatureDifferencesManager")]
    static GameObject Build()
    {
        var lists = Content.Read<Editions>("Editions");
        return new GameObject("FeatureDifferencesManager").And<FeatureDifferencesManager>(
            m => (m.categoryIgnore, m.hintIgnore, m.missionsIgnore) = (lists.HatsNotInChina, lists.HintsNotInChina, lists.MissionsOnlyInChina));
    }

    /// <summary>Never changes while the game runs.</summary>
    public bool IsChina => OstrixLocalization.IsChinaChannel();

    /// <summary>True for hats that are not shown. Hats that were made for China are shown in every edition if the game's language is Chinese.</summary>
    public bool IsIgnoreHat(HatCategory category) =>
        category == HatCategory.chinaOnly ? !OstrixLocalization.IsChineseSimplified() : IsChina && categoryIgnore.Contains(category);

    public bool IsIgnoreHint(Hint hint) => IsChina && hintIgnore.Contains(hint.localisationKey);

    public bool IsIgnoreMissions(Mission? mission) => mission is not null && !IsChina && missionsIgnore.Contains(mission.id);

    /// <summary>Whether the game asks the player to rate it in the store.</summary>
    public bool IsRate() => !IsChina;

    public bool IsSupportSubscribe() => !IsChina;

    /// <summary>Null if nothing is sold in this edition.</summary>
    internal PaymentBase? GetPayment(IEnumerable<PaymentBase?> paymentList)
    {
        string edition = IsChina ? "China" : "Global";
        return paymentList.FirstOrDefault(payment => payment?.Name.Contains(edition, StringComparison.Ordinal) == true);
    }

    /// <summary>True as long as the player need not wait for new missions, and so needs no reminders of them.</summary>
    public bool IsFreeMissionCheck() =>
        !IsChina && !npsManager.Instance.IsActive && ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() + 1 < freeCheckMissionLevel;

    sealed record Editions
    {
        public HatCategory[] HatsNotInChina { get; init; } = [];
        public string[] HintsNotInChina { get; init; } = [];
        public int[] MissionsOnlyInChina { get; init; } = [];

        [ContentCheck("Editions.json")]
        static void Check(string file)
        {
            var lists = Content.Read<Editions>(file);
            string[] hints = [.. Content.Read<Hint[]>("Run/hints").Select(static hint => hint.localisationKey)];
            foreach (string hint in lists.HintsNotInChina) Content.Require("hint", hint, hints, lists);
        }
    }
}
