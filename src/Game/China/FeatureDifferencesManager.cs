namespace Trovano;

/// <summary>
/// What differs between the editions of the game. Features ask here where they are built. Its lists stand in Editions.json.
/// </summary>
public sealed class FeatureDifferencesManager : Singleton<FeatureDifferencesManager>
{
    public HatCategory[] categoryIgnore = [];
    public string[] hintIgnore = [];
    public int[] missionsIgnore = [];

    /// <summary>Below this level of the first ship missions come without waiting.</summary>
    public int freeCheckMissionLevel = 3;

    [Template("Ostrix/Prefabs/Manager/FeatureDifferencesManager")]
    static GameObject Build()
    {
        var lists = Content.Read<Editions>("Editions");
        return new GameObject("FeatureDifferencesManager").And<FeatureDifferencesManager>(
            m => (m.categoryIgnore, m.hintIgnore, m.missionsIgnore) = (lists.HatsNotInChina, lists.HintsNotInChina, lists.MissionsOnlyInChina));
    }

    /// <summary>The same from the first question to the end of the game.</summary>
    public bool IsChina => OstrixLocalization.IsChinaChannel();

    /// <summary>Hats that were made for China show wherever the game speaks its language.</summary>
    public bool IsIgnoreHat(HatCategory category) =>
        category == HatCategory.chinaOnly ? !OstrixLocalization.IsChineseSimplified() : IsChina && categoryIgnore.Contains(category);

    public bool IsIgnoreHint(Hint hint) => IsChina && hintIgnore.Contains(hint.localisationKey);

    public bool IsIgnoreMissions(Mission? mission) => mission is not null && !IsChina && missionsIgnore.Contains(mission.id);

    /// <summary>The question for stars in the store.</summary>
    public bool IsRate() => !IsChina;

    public bool IsSupportSubscribe() => !IsChina;

    /// <summary>None if nobody sells in this edition.</summary>
    internal PaymentBase? GetPayment(IEnumerable<PaymentBase?> paymentList)
    {
        string edition = IsChina ? "China" : "Global";
        return paymentList.FirstOrDefault(payment => payment?.Name.Contains(edition, StringComparison.Ordinal) == true);
    }

    /// <summary>On a young airship missions come without waiting, and nobody is reminded of them.</summary>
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
