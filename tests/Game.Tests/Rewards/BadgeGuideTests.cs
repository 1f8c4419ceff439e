/*
 * Plays the guide that starts with a badge notice, leads through a purchase and the placing of a
 * decoration, and ends after a visit to the level select. The constructor brings the game to the
 * start of that guide. Tests that begin after the purchase use BuyTheFirst, and those that must
 * reach the end finish with PutItUp. Lifted and Press stand in for the player: one finds the
 * button that the input blocker leaves free, the other clicks it.
 */
namespace Game.Tests.Rewards;

/// <summary>The guide from the first badges to the first new decoration.</summary>
public class BadgeGuideTests : FreshGame
{
    static BadgeManager Badges => BadgeManager.Instance;
    static DecorationManager Decorations => DecorationManager.Instance;

    /// <summary>The guide is reset, because the player of this prepared save has finished it. His other greetings are closed.</summary>
    public BadgeGuideTests()
    {
        EnterTheZoo("late");
        UIPopupManager.Instance.StopPopup();
        DataManager.CloudPrefs["BadgeManager_tutorial"].Reset();
    }

    /// <summary>
    /// Earns exactly what it pays, so the balance is the same afterwards. The decoration is
    /// unlocked without the shop window, which leaves the guide at the point where the decoration
    /// is owned but not yet put up.
    /// </summary>
    static void BuyTheFirst()
    {
        Badges.EarnBadge(60, "test");
        Assert.True(Badges.BadgePay(60));
        Decorations.UnlockDecoration("Decoration2001");
    }

    [Fact]
    public void The_guide_leads_to_the_first_ornament_and_up_to_the_map()
    {
        Assert.False(Badges.IsTutorialComplete);
        Badges.ShowBadgeNoticeTutorial();
        // No notice may open before the 60 badges are earned. The same call does open it
        // afterwards.
        Assert.Null(Scene.First<BadgeNotice>());
        Badges.EarnBadge(60, "test");
        Badges.ShowBadgeNoticeTutorial();
        Press(Scene.First<BadgeNotice>()!.Object.Find("Panel/Go")!);
        PlayUntil(static () => Lifted("Buy") is not null, atMost: 5);
        Press(Lifted("Buy")!);
        PlayUntil(static () => Scene.First<RewardUI>() is { Object.Shown: true }, atMost: 5);
        // The purchase must take the whole balance, including the 60 badges just earned.
        Assert.Equal(0, Badges.Badges);
        Scene.First<RewardUI>()!.Object.Destroy();
        PutItUp();
    }

    [Fact]
    public void Whoever_was_interrupted_after_he_bought_it_pays_nothing_again()
    {
        BuyTheFirst();
        // The purchase has to be in storage before the restart, because the guide resumes from
        // what was saved.
        Cloud.Provider.Storage.Save();
        ComeBack(daysLater: 0);
        TouchToStart();
        PlayUntil(static () => Badges.IsGuiding, atMost: 20);
        Assert.Null(Scene.First<BadgeNotice>());
        PutItUp();
    }

    [Fact]
    public void A_quick_finger_on_a_pen_does_not_hide_the_way()
    {
        BuyTheFirst();
        Badges.ShowBadgeNoticeTutorial();
        PlayUntil(static () => Decorations.isInDecorationGuide, atMost: 5);
        Frames(10);
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        // The pen is selected while the guide is already running. Once the blocker is shown, that
        // selection must be gone, or PutItUp could not go on to the decoration.
        ship.SelectEnclosure(ship.GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!));
        Assert.NotNull(ship.selectedEnclosure);
        PlayUntil(static () => UIController.Instance.inputBlocker!.Object.Shown, atMost: 5);
        Assert.Null(ship.selectedEnclosure);
        PutItUp();
    }

    [Fact]
    public void The_back_key_leads_out_of_the_guide()
    {
        BuyTheFirst();
        Badges.ShowBadgeNoticeTutorial();
        PlayUntil(static () => Decorations.isInDecorationGuide && !CameraTargetZoo.Instance.dragging, atMost: 5);
        Decorations.GetAllDecorationSelect().Find(static spot => spot.decorationID == "Decoration1001")!.Selected();
        PlayUntil(static () => Lifted("Replace") is not null, atMost: 5);
        // Called directly in place of a key press. Afterwards the blocker must be hidden and no
        // Replace button left free.
        UIControllerManager.Instance.UpdateBackButton();
        Frames(5);
        Assert.Equal((false, null), (UIController.Instance.inputBlocker!.Object.Shown, Lifted("Replace")));
    }

    [Fact]
    public void A_notice_that_was_closed_comes_back_after_the_next_ride()
    {
        Badges.EarnBadge(60, "test");
        Badges.ShowBadgeNoticeTutorial();
        Press(Scene.First<BadgeNotice>()!.Object.Find("Panel/Close")!);
        PlayUntil(static () => Scene.First<BadgeNotice>() is null, atMost: 3);
        // Coming back from a ride starts the greetings again, and this time the notice must return
        // without a direct call.
        UIPopupManager.Instance.OnGameToZooTransition();
        PlayUntil(static () => Scene.First<BadgeNotice>() is not null, atMost: 5);
    }

    [Fact]
    public void A_notice_that_was_closed_does_not_open_again_in_the_same_greeting()
    {
        Badges.EarnBadge(60, "test");
        // The greeting is taken before the notice opens but is stepped only after the notice was
        // closed, one frame for each step until it ends. It must notice that the player has
        // already seen it.
        var greeting = Badges.TutorialPopupQueue();
        Badges.ShowBadgeNoticeTutorial();
        Press(Scene.First<BadgeNotice>()!.Object.Find("Panel/Close")!);
        PlayUntil(static () => Scene.First<BadgeNotice>() is null, atMost: 3);
        while (greeting.MoveNext()) Frames(1);
        Assert.Null(Scene.First<BadgeNotice>());
    }

    [Fact]
    public void A_finger_finds_its_way_through_the_guide_and_an_egg_follows()
    {
        Badges.EarnBadge(60, "test");
        Badges.ShowBadgeNoticeTutorial();
        Bot.Start(1);
        PlayUntil(static () => Badges.IsTutorialComplete, atMost: 600);
        // The bot plays on after the guide, and an animal above level 0 shows that the game did
        // not get stuck behind it.
        PlayUntil(static () => EvolutionManager.Instance.GetCurrentAnimalData() is { Level: > 0 }, atMost: 1800);
        NothingWentWrong();
    }

    /// <summary>
    /// Walks the last part of the guide. It needs Decoration2001 to be unlocked and the guide to be
    /// under way. The spot is found by Decoration1001, which stands there until it is replaced, and
    /// the panel must already have Decoration2001 chosen.
    /// </summary>
    static void PutItUp()
    {
        PlayUntil(static () => Decorations.isInDecorationGuide && !CameraTargetZoo.Instance.dragging, atMost: 10);
        Decorations.GetAllDecorationSelect().Find(static spot => spot.decorationID == "Decoration1001")!.Selected();
        Frames(20);
        Assert.Equal("Decoration2001", Decorations.decorationShipInfoUI!.selectDecorationUI!.GetDecorationConfigId());
        Decorations.decorationShipInfoUI.OnReplaceClick();
        Frames(3);
        Decorations.decorationShipInfoUI.OnBackClick();
        Frames(20);
        // The guide is complete only after the level select was opened and closed, so leaving out
        // this pair would let the wait below run out.
        UIController.Instance.ShowLevelSelect();
        Frames(20);
        UIController.Instance.HideLevelSelect();
        PlayUntil(static () => Badges.IsTutorialComplete, atMost: 5);
        Assert.Equal("Decoration2001", Decorations.GetDecorationWholeData(DecorationType.Front)!.GetCurrentEquipedDecorationId());
        NothingWentWrong();
    }

    /// <summary>
    /// Looks only beneath the object that the blocker keeps pressable. The result is null when
    /// there is no such object or it has no child of that name, so a test can wait for a step of
    /// the guide by its button.
    /// </summary>
    static GameObject? Lifted(string name) => UIController.Instance.inputBlocker!.alwaysPressable?.Object.Find(name);
    static void Press(GameObject button) => button.Get<Button>()!.Click.Invoke();
}
