namespace Trovano;

/// <summary>
/// The missions of the zoo have a screen of their own. For a moment a note says how many the airship waits for: whenever the player
/// comes home, and some are left.
/// </summary>
public sealed class UIMissionZoo : Component
{
    const float SecondsToRead = 8;

    public GameObject note = null!;
    public Text words = null!;

    public bool isShown => DailyMissionManager.Existing?.GetMainUI() is not null;

    public void Show()
    {
        DailyMissionManager.Instance.ShowMainUI();
        AdManager.Instance.ShowNativeAdvert(NativeAdTrigger.MissionUI);
    }

    public void ShowNote()
    {
        StopRoutines();
        words.Value = StillToDo ?? "";
        note.On = words.Value != "";
        if (note.On) Later(SecondsToRead, HideNote);
    }

    public void HideNote()
    {
        if (note.Shown) note.Leave(() => note.On = false);
        else note.On = false;
    }

    /// <summary>"Complete 3 missions"; none while the airship asks for other things only.</summary>
    static string? StillToDo
    {
        get
        {
            if (npsManager.Instance is { IsActive: true } chain)
                return chain.CheckRequirementsMissions() ? null
                    : new UpgradeRequirement(UpgradeRequirementType.MissionsCompleted, chain.CloudUnlockRequirementMissionTarget.Value, "", Area.None).GenerateLocalisedDescription();
            var airship = ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>();
            return airship?.GetNextUpgrade()?.requirements
                .FirstOrDefault(need => need.type == UpgradeRequirementType.MissionsCompleted && !airship.CheckUpgradeRequirement(need))?.GenerateLocalisedDescription();
        }
    }

    public void Hide() => DailyMissionManager.Instance.HideMain();
    public void OnZooTransition() { }
    public void OnGameTransition() => DailyMissionManager.Existing?.HideMain();
}
