namespace Trovano;

/// <summary>The missions in a ride: small signs at the edge, and the whole list during a pause.</summary>
public sealed class UIMissionGame : Component
{
    const float HintSeconds = 4.8f;

    public GameObject? gameView, NowTryToArea;
    public MissionSigns? signs;

    /// <summary>The list of missions, and that of the day's challenges.</summary>
    public List<UIMissionView> missionListPages = [];
    public List<UIMissionViewDropdown> missionViewDropdowns = [];

    /// <summary>Counts down for a mission with a time limit.</summary>
    public Text? clock;

    public bool isShown { get; private set; }

    Routine? advice;

    public void OnZooTransition() => Object.On = false;

    public void OnGameTransition()
    {
        Hide();
        Object.On = true;
    }

    public void Show(bool isPaused)
    {
        if (isShown) return;
        isShown = true;
        signs.Live?.Object.On = !isPaused;
        if (isPaused) MissionSigns.HideWords();
        bool hasAny = TutorialController.Instance.IsComplete || MissionManager.Instance.GetActiveMissionController() is { trackedMissions.Count: > 0 };
        gameView.Live?.On = isPaused && hasAny && !PVPManager.IsRacing;
        if (gameView is not { On: true }) return;
        foreach (var list in missionListPages) list.RefreshUI();
        foreach (var dropdown in missionViewDropdowns) dropdown.RefreshUI();
        if (!missionViewDropdowns.Exists(static d => d is { Object.On: true, isExpanded: true }))
            missionViewDropdowns.Find(static d => d.Object.On)?.ToggleDropdown();
    }

    public void Hide()
    {
        if (!isShown) return;
        isShown = false;
        signs.Live?.Object.On = true;
        gameView.Live?.On = false;
    }

    /// <summary>Shows advice about something that the player meets for the first time, such as an elephant or the sea.</summary>
    public void ShowNowTryTo(Sprite picture, string term)
    {
        if (NowTryToArea is not { } hint || !Object.Shown) return;
        HideNowTryTo();
        advice = Run(Advise(hint, picture, term));
    }

    /// <summary>The advice takes the place of the messages, so it waits until the current one is over.</summary>
    static Steps Advise(GameObject hint, Sprite picture, string term)
    {
        while (NotificationBar.Existing is { IsTelling: true }) yield return NextFrame;
        hint.Find("Icon")!.Get<Image>()!.Sprite = picture;
        hint.Find("Text")!.Get<Text>()!.Value = Texts.Get(term);
        hint.Rect.AnchoredPosition = hint.Rect.AnchoredPosition with { Y = -NotificationBar.FromTop - NotificationBar.HeightAbove };
        hint.On = true;
        yield return Seconds(HintSeconds);
        hint.On = false;
    }

    public void HideNowTryTo()
    {
        advice?.Stop();
        NowTryToArea.Live?.On = false;
    }

    /// <summary>Called when something has happened that a mission counts.</summary>
    public void FlashMissionProgress(Mission mission)
    {
        signs.Live?.Flash(mission);
        NotificationBar.Existing?.AddNotification(mission.localizedDesc, mission.StepsDone, (int)mission.taskTarget, false);
        AudioGlobal.FXMissionProgress(mission.StepsDone - 1);
    }
}
