namespace Trovano;

/// <summary>What differs between the editions of the game.</summary>
public sealed class FeatureDifferencesManager : Singleton<FeatureDifferencesManager>
{
    public bool IsChina => OstrixLocalization.IsChinaChannel();
    public int freeCheckMissionLevel = 3;

    public bool IsIgnoreHint(string hint) => false;
    public bool IsIgnoreHat(HatCategory category) => category == HatCategory.chinaOnly;
    public bool IsRate() => true;
    public bool IsInTopRight() => true;

    /// <summary>On a young airship missions come without waiting, and nobody is reminded of them.</summary>
    public bool IsFreeMissionCheck() =>
        !IsChina && !npsManager.Instance.IsActive && ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() + 1 < freeCheckMissionLevel;
}
