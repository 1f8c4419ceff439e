namespace Trovano;

/// <summary>
/// Shows the missions while the player is in the zoo: they have a screen of their own. Whenever he comes home, a note tells for a moment
/// how many missions the airship needs for its next level.
/// </summary>
public sealed class UIMissionZoo : Component
{
    const float SecondsToRead = 8, SecondsToLeave = 0.5f;

    public GameObject note = null!;
    public Text words = null!;
    Repeating? next;

    public bool isShown => DailyMissionManager.Existing?.GetMainUI() is not null;

    public void Show()
    {
        DailyMissionManager.Instance.ShowMainUI();
        AdManager.Instance.ShowNativeAdvert(NativeAdTrigger.MissionUI);
    }

    public void ShowNote()
    {
        words.Value = StillToDo ?? "";
        note.On = words.Value != "";
        if (note.On) Next(SecondsToRead, HideNote);
    }

    public void HideNote()
    {
        if (note.Shown) note.Leave(PutAway);
        else PutAway();
        // If the player travels on, the screen goes before the note has closed, and it would appear on the next ship again.
        Next(SecondsToLeave, PutAway);
    }

    void PutAway() => note.On = false;

    void Next(float seconds, Action step)
    {
        next?.Cancel();
        next = Later(seconds, step);
    }

    /// <summary>The text "Complete 3 missions". Null if the airship needs no missions.</summary>
    static string? StillToDo
    {
        get
        {
            if (npsManager.Instance is { IsActive: true } chain)
                return chain.CheckRequirementsMissions() ? null
                    : new UpgradeRequirement(UpgradeRequirementType.MissionsCompleted,
                        chain.CloudUnlockRequirementMissionTarget.Value, "", Area.None).GenerateLocalisedDescription();
            var airship = ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>();
            return airship?.GetNextUpgrade()?.requirements
                .FirstOrDefault(need => need.type == UpgradeRequirementType.MissionsCompleted && !airship.CheckUpgradeRequirement(need))
                ?.GenerateLocalisedDescription();
        }
    }

    public void Hide() => DailyMissionManager.Instance.HideMain();
    public void OnZooTransition() { }
    public void OnGameTransition() => DailyMissionManager.Existing?.HideMain();
}
