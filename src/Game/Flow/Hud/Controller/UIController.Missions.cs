namespace Trovano;

/// <summary>Missions on the HUD: their panels, and the countdown and messages during a run.</summary>
public sealed partial class UIController
{
    public UIMissionGame? missionGame;
    public UIMissionZoo? missionZoo;
    public MissionRewardScreen? missionRewardScreen;

    /// <summary>Shows the seconds that are left for a mission with a time limit.</summary>
    public Text? missionTimerText;

    /// <summary>Texts that appear for a moment: the progress of a mission, and that it is done.</summary>
    public Text? missionProgressNumberText, missionCompleteText;

    /// <summary>Below the messages about missions.</summary>
    internal const float CompleteFromTop = 234;

    /// <summary>Opens the screen with all goals, from the zoo's button "Missions".</summary>
    public void ShowMissions() => missionZoo.Live?.Show();

    public void HideMissions()
    {
        missionZoo.Live?.Hide();
        missionGame.Live?.Hide();
        AdManager.Instance.RemoveNativeAd();
    }

    public bool MissionsShowing() => missionGame.Live is { isShown: true } || missionZoo.Live is { isShown: true };

    /// <summary>Slides the missions panel in, if the player needs them for the next level.</summary>
    public void ShowZooMissions()
    {
        bool chain = npsManager.Instance.IsActive;
        if (chain ? npsManager.Instance.UnlockRequirementsMet(false)
            : ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>() is not { } ship
                || ship.IsCurrentUpgradeReady(false))
            return;
        if (!chain && ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE) HideZooMissions();
        else
        {
            Slide(animTriggerZooMissionsShow, instead: animTriggerZooMissionsHide);
            missionZoo.Live?.ShowNote();
        }
    }

    public void HideZooMissions()
    {
        Slide(animTriggerZooMissionsHide, instead: animTriggerZooMissionsShow);
        missionZoo.Live?.HideNote();
    }

    void Slide(string trigger, string instead)
    {
        uiAnim.Live?.ResetTrigger(instead);
        InvokeAnimation(trigger);
    }

    /// <summary>Called in each frame while a mission with a time limit runs.</summary>
    public void UpdateMissionTimerText(Mission? mission, float targetTime)
    {
        if (mission is null || missionTimerText.Live is not { Object.Shown: true } label) return;
        if (mission.status != MissionStatus.active)
        {
            label.Object.On = false;
            return;
        }
        bool counts = GM.Instance.gameState == GameState.Game
            && AnimalCaptureController.Instance.currentState is not (CaptureState.captured or CaptureState.selfieTaken);
        float left = targetTime - Player.Instance.GetRunTimer();
        if (counts) label.Write($"{(int)MathF.Ceiling(left)}{Texts.Get("TimeSecond")}");
        else label.Value = "";
        if (left >= 0) return;
        label.Object.On = false;
        AudioGlobal.StopFXMissionTimer();
    }

    public void FlashMissionProgressNumber(int progress, int target)
    {
        if (missionProgressNumberText.Live is not { } label) return;
        label.Write($"{progress}/{target}");
        PopUp(label, from: 0.2f, seconds: 0.1f, Ease.BackOut);
    }

    public void FlashMissionComplete()
    {
        if (missionCompleteText.Live is not { } label) return;
        label.Value = Texts.Get("complete");
        label.Object.Rect.AnchoredPosition = new(0, -CompleteFromTop - NotificationBar.HeightAbove);
        missionProgressNumberText.Live?.Object.On = false;
        PopUp(label, from: 0.4f, seconds: 0.04f);
    }

    /// <summary>Stops the text before, if it is still shown.</summary>
    static void PopUp(Text label, float from, float seconds, Easing easing = default)
    {
        label.StopRoutines();
        label.Object.On = true;
        label.Object.LocalScale = new(from);
        if (label.Object.Shown) label.Run(Grow());

        Steps Grow()
        {
            yield return All(Auto.ScaleTo(label.Object, Vector3.One, seconds, easing));
            yield return Seconds(0.6f);
            label.Object.On = false;
        }
    }
}
