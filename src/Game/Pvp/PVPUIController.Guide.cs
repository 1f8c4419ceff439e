using static Trovano.TutorialTextBox;

namespace Trovano;

// From the flag on the zoo's screen to the first race, and home again. Whoever is interrupted goes on where he was.
public sealed partial class PVPUIController
{
    const int Racing = 1, Over = 2;
    const float Opening = 0.5f;

    bool isGuiding;

    static InputBlocker? Mask => UIController.Instance.inputBlocker;
    static GameObject? Flag => UIController.Instance.uiAnim?.Object.FindDescendant("RightPanel")?.Find("Race");

    bool IsDue => PVPOnlineData.HasRaces && !Races.data.IsTutorialComplete && !Races.data.IsDelete && TutorialController.Instance.IsComplete && BadgeManager.Instance.IsTutorialComplete && Races.IsPvPAvailable();

    /// <summary>True if it leads the player now.</summary>
    public bool StartGuide()
    {
        if (!IsDue) return false;
        StopRoutines();
        Run(Guide());
        return true;
    }

    Steps Guide()
    {
        while (GM.Instance.gameState != GameState.Zoo || AnimalCaptureController.Instance.HasRecentlyCapturedAnimals()) yield return NextFrame;
        if (!Races.IsEnable())
        {
            // Without an answer it waits, and blocks nothing; the next way home begins it anew.
            bool isIn = false;
            Races.net.Login(Races.data.ID != "" ? Races.data.ID : Races.data.CreateID(), done => isIn = done);
            while (!isIn) yield return NextFrame;
        }
        if (!Races.IsEnable()) yield break;
        isGuiding = true;
        HomeButtons.Refresh();
        if (Races.data.TutorialStep < Racing) yield return All(LeadToTheFirstRace());
        else if (Races.data.PlayCount > 0) Complete();
    }

    Steps LeadToTheFirstRace()
    {
        UIPopupManager.Instance.IsSkipCurrentPopup = UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        while (Flag is not { Shown: true } || GM.Instance.gameState != GameState.Zoo || TutorialController.Instance.tutorialTextBox is { Object.Shown: true }) yield return NextFrame;
        yield return RealSeconds(Opening);
        yield return All(Point(TutorialKeys.PvPIntro, static () => Flag, () => userName.IsOpen || main.IsOpen));
        while (Races.userData.playerName == "") yield return NextFrame;
        if (!main.IsOpen) main.Open();
        yield return RealSeconds(Opening);
        var lobby = main.Screen?.Get<PVPMainUI>();
        yield return All(Point(TutorialKeys.PvPSelectGuide, () => lobby.Live?.btnAnimal, () => runInfo.IsOpen || !main.IsOpen));
        while (runInfo.IsOpen) yield return NextFrame;
        yield return RealSeconds(Opening);
        yield return All(Point(TutorialKeys.PvPStartGuide, () => lobby.Live?.btnStart, () => matching.IsOpen || !main.IsOpen));
        UIPopupManager.Instance.IsSkipCurrentPopup = false;
        if (!matching.IsOpen) yield break;
        Races.data.TutorialStep = Racing;
        Report.Advertisers("pvp_1st_play");
        Report.Event("tutorial_completion", ("step", "pvp_1st_play"));
    }

    /// <summary>Nothing but this control can be touched, until something has happened.</summary>
    static Steps Point(string key, Func<GameObject?> control, Func<bool> done)
    {
        if (control() is not { Shown: true } target) yield break;
        Show(key, showBacking: true);
        Mask?.BlockInputExcept(target, showTutorialFinger: true);
        while (!done() && target.Alive) yield return Waits.NextFrame;
        Hide(key);
        Mask?.ReOpenInput();
    }

    /// <summary>He has raced, and is home again.</summary>
    void Complete()
    {
        Races.data.TutorialStep = Over;
        UIPopupManager.Instance.IsSkipCurrentPopup = false;
        Races.clanSystemNotification.RegisterNotifi();
        HomeButtons.Refresh();
        Show(TutorialKeys.PvPAccountGuide);
        Run(HideLater());
    }

    static Steps HideLater()
    {
        yield return Waits.RealSeconds(3);
        Hide(TutorialKeys.PvPAccountGuide);
    }
}
