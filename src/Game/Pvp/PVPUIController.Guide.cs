using static Trovano.TutorialTextBox;
using Names = Trovano.ThinkingDataTutorialConstants;

namespace Trovano;

// Leads the player from the button on the zoo's screen to his first race, home again, and to his own card. If he is interrupted, it goes on from there.
public sealed partial class PVPUIController
{
    const int Racing = 1, Over = 2;
    const float Opening = 0.5f, Reading = 3;

    bool isGuiding;

    static InputBlocker? Mask => UIController.Instance.inputBlocker;
    static GameObject? Flag => UIController.Instance.uiAnim?.Object.FindDescendant("RightPanel")?.Find("Race");

    bool IsDue => PVPOnlineData.HasRaces && !Races.data.IsTutorialComplete && TutorialController.Instance.IsComplete
        && BadgeManager.Instance.IsTutorialComplete && Races.IsPvPAvailable();

    /// <summary>Whether the guide has begun and the player is on one of its screens.</summary>
    internal bool Leads =>
        isGuiding && !Races.data.IsTutorialComplete && (Mask is { Object.Shown: true } || Array.Exists(Windows, static window => window.IsOpen));

    /// <summary>True if the guide takes over now.</summary>
    public bool StartGuide()
    {
        if (!IsDue) return false;
        StopRoutines();
        Run(Guide());
        return true;
    }

    Steps Guide()
    {
        while (GM.Instance.gameState != GameState.Zoo || AnimalCaptureController.Instance.HasRecentlyCapturedAnimals()
            || BreedingManager.Instance.HasBabyToShow)
            yield return NextFrame;
        if (!Races.IsEnable())
        {
            // Without an answer this waits, and blocks nothing. The next way home begins it anew.
            bool isIn = false;
            Races.net.Login(Races.data.ID != "" ? Races.data.ID : Races.data.CreateID(), done => isIn = done);
            while (!isIn) yield return NextFrame;
        }
        if (!Races.IsEnable()) yield break;
        isGuiding = true;
        HomeButtons.Refresh();
        if (Races.data.IsNewToRaces)
        {
            yield return All(LeadToTheFirstRace());
            if (!matching.IsOpen) yield break;
            yield return All(LeadHome());
        }
        else if (Races.data.PlayCount > 1)
        {
            Races.data.TutorialStep = Over;
            yield break;
        }
        else main.Open();
        yield return All(ShowHimself());
        Complete();
    }

    Steps LeadToTheFirstRace()
    {
        UIPopupManager.Instance.IsSkipCurrentPopup = UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        // Whatever comes up in that moment, such as a newborn baby, is looked at first.
        do
        {
            while (!IsFlagFree) yield return NextFrame;
            yield return RealSeconds(Opening);
        }
        while (!IsFlagFree);
        yield return All(Point(TutorialKeys.PvPIntro, static () => Flag, () => userName.IsOpen || main.IsOpen));
        while (Races.userData.playerName == "") yield return NextFrame;
        // The player has set out on a ride instead, and the lobby would lie over it. The next way home leads him here again.
        if (GM.Instance is not { gameState: GameState.Zoo, IsBetweenPlaces: false }) yield break;
        if (!main.IsOpen) main.Open();
        yield return RealSeconds(Opening);
        // The offers for beginners in the shop of races cost a coin each.
        if (EconomyManager.Instance.CurrentMoney <= 1) EconomyManager.Instance.EarnMoney(2, "PVPTutorial", "PVPTutorial");
        yield return All(Point(TutorialKeys.PvPSelectGuide, () => Lobby?.btnAnimal, () => runInfo.IsOpen || !main.IsOpen));
        if (!Races.data.onlineData.newTutorial) yield return All(LeadThroughTheShop());
        while (runInfo.IsOpen) yield return NextFrame;
        yield return RealSeconds(Opening);
        yield return All(Point(TutorialKeys.PvPStartGuide, () => Lobby?.btnStart, () => matching.IsOpen || ticket.IsOpen || !main.IsOpen));
        UIPopupManager.Instance.IsSkipCurrentPopup = false;
        if (!matching.IsOpen) yield break;
        Races.data.TutorialStep = Racing;
        Report.Advertisers(Names.PVP_1ST_PLAY);
        Report.Step(Names.PVP_1ST_PLAY);
    }

    static bool IsFlagFree => Flag is { Shown: true } && GM.Instance.gameState == GameState.Zoo && !BreedingManager.Instance.HasBabyToShow
        && TutorialController.Instance.tutorialTextBox is not { Object.Shown: true } && UIBackController.Here is not { HasWindow: true };

    PVPMainUI? Lobby => main.Screen?.Get<PVPMainUI>();

    /// <summary>Lets the player buy an animal and a hat, for a coin each.</summary>
    Steps LeadThroughTheShop()
    {
        yield return RealSeconds(Opening);
        yield return All(PointAtTheFirst("Animals", RewardType.Animal, PVPDataController.PVP_TUTORIAL_ANIMAL));
        Report.Step(Names.PVP_CHOOSE_ANIMAL);
        yield return All(Point(TutorialKeys.PvPSelectGuide, () => SetUp("PvPHats"), () => SetUp("Hats") is null or { Shown: true }));
        Report.Step(Names.PVP_HAT_SHOP);
        yield return RealSeconds(Opening);
        yield return All(PointAtTheFirst("Hats", RewardType.Hat, PVPDataController.PVP_TUTORIAL_HAT));
        Report.Step(Names.PVP_CHOOSE_HAT);
        yield return All(Point("", () => SetUp("ConfirmButton"), () => !runInfo.IsOpen));
        Report.Step(Names.PVP_PERSONALIZE_CONFIRM);
    }

    GameObject? SetUp(string part) => runInfo.Screen?.FindDescendant(part);

    Steps PointAtTheFirst(string sheet, RewardType type, string id) => Point(TutorialKeys.PvPSelectGuideBuy,
        () => !PVPChangeRunInfoUI.Owns(id, type) ? SetUp(sheet)?.FindDescendant(id) : null, () => !runInfo.IsOpen || PVPChangeRunInfoUI.Owns(id, type));

    /// <summary>Leads the player home from the result of his first race.</summary>
    Steps LeadHome()
    {
        while (matching.IsOpen || GM.Instance.gameState == GameState.Transitioning) yield return NextFrame;
        if (!PVPManager.IsRacing) yield break;
        while (result.Screen?.Get<PVPResultUI>() is not { btnHome.Shown: true }) yield return NextFrame;
        UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        yield return All(Point("", () => result.Screen?.Get<PVPResultUI>()?.btnHome, () => !result.IsOpen));
        Report.Step(Names.PVP_BACK_TO_ROOM);
    }

    /// <summary>Shows the player how others see him: his card in the lobby, and where he can change his picture.</summary>
    Steps ShowHimself()
    {
        while (!main.IsOpen) yield return NextFrame;
        yield return RealSeconds(Opening);
        if (Races.data.onlineData.newTutorial)
        {
            Show(TutorialKeys.PvPAccountGuide);
            yield return RealSeconds(Reading);
            Hide(TutorialKeys.PvPAccountGuide);
            yield break;
        }
        yield return All(Point(TutorialKeys.PvPAccountGuide, () => Lobby?.btnProfile, () => playerInfo.IsOpen || !main.IsOpen));
        Report.Step(Names.PVP_ACCOUNT_CLICK);
        yield return RealSeconds(Opening);
        double enough = Time.Real + Reading;
        yield return All(Point(TutorialKeys.PvPAvatarGuide, () => playerInfo.Screen?.FindDescendant("PlayerIcon"), () => avatar.IsOpen || Time.Real > enough));
    }

    /// <summary>Lets the player touch nothing but this control, until it has done what it should.</summary>
    static Steps Point(string key, Func<GameObject?> control, Func<bool> done)
    {
        if (control() is not { Shown: true } target) yield break;
        if (key != "") Show(key, showBacking: true);
        Mask?.BlockInputExcept(target, showTutorialFinger: true);
        while (!done() && target.Alive) yield return Waits.NextFrame;
        if (key != "") Hide(key);
        Mask?.ReOpenInput();
    }

    /// <summary>Ends the guide when the player has raced and is home again.</summary>
    void Complete()
    {
        Races.data.TutorialStep = Over;
        UIPopupManager.Instance.IsSkipCurrentPopup = false;
        Races.clanSystemNotification.RegisterNotifi();
        HomeButtons.Refresh();
    }
}
