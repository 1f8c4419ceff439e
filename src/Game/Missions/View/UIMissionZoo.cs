namespace Trovano;

/// <summary>
/// The missions of the zoo have a screen of their own. For a moment a note says how many the airship waits for: whenever the player
/// comes home, and some are left.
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
        // Whoever travels takes the whole screen with it before it has shut, and on the next ship it would lie over other news.
        Next(SecondsToLeave, PutAway);
    }

    void PutAway() => note.On = false;

    void Next(float seconds, Action step)
    {
        next?.Cancel();
        next = Later(seconds, step);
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
