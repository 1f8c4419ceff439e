/*
 * Plays the steps after a purchase as one coroutine, started by PlayUpgradeSequence. The new level
 * must already be saved, because the ship's stops, the lock's place and the new species are
 * derived from the reached level. UpgradeSequence blocks the input, moves ship and lock, redraws
 * and fades the map, lets the airship grow, brings the camera back and ends in Finish. The field
 * growing marks a running sequence: Finish clears it, and OnDisable uses it to undo what an
 * interrupted one left behind.
 */
namespace Trovano;

// The animation after a level was bought: the ship moves on over the map, the map fades out, and the deck grows.
public sealed partial class ZooAirshipUpgradeMapRegular
{
    const float LockSeconds = 0.3f, FlightSeconds = 1, BeforeFade = 0.25f, AfterFade = 0.5f;

    /// <summary>The airship that is growing. The player cannot touch it meanwhile.</summary>
    ZooAirshipBase? growing;

    public void PlayUpgradeSequence() => Run(UpgradeSequence());

    Steps UpgradeSequence()
    {
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship || Levels is not { } levels) yield break;
        (growing = ship).currentState = ZooAirshipState.TRANSITION_IN;
        // The level that can be bought after the new one. If level 4 was just reached, next is 5:
        // the ship flies from node 3 to node 4, the lock goes to node 5, and the bar names the
        // species of level 4.
        int next = levels.GetAirshipUpgradeLevel() + 1;
        ship.LookWhereItGrows();
        PreAirshipAnimation();
        yield return FrameEnd;
        yield return All(FadeLock(1, 0));
        yield return All(AirshipAnimation(next));
        if (next < mapNodes.Length && mapNodeLock.Alive)
        {
            mapNodeLock.AnchoredPosition = mapNodes[next].Rect.AnchoredPosition;
            yield return All(FadeLock(0, 1));
        }
        // Redraws the map for the new level. This may make the upgrade button interactable again,
        // but the map's group stays blocked until ShowMapAgain.
        RefreshMap();
        // The animations before this count real time, so they also run while the game is paused.
        // The Seconds waits below need the time to run again.
        TimeManager.Instance.Resume();
        yield return RealSeconds(BeforeFade);
        yield return All(FadeMapDown());
        ShowBar(levels, next - 1);
        yield return Seconds(AfterFade);
        yield return All(ship.AirshipUpgradeSequence(next));
        yield return All(ReturnCamera(levels, next - 1));
        Finish(ship, levels);
    }

    void PreAirshipAnimation()
    {
        Helper2D.StopFlash(upgradeButton);
        // Snapping would pull against the scrolling that AirshipAnimation does itself.
        // ShowMapAgain switches it on again.
        srs.snappingPaused = true;
        upgradeButton.Interactable = false;
        mapScreenGroup.Live?.Interactable = false;
        if (TutorialController.Instance.tutorialTextBox.Live is { } guide && guide.IsNpsUpgrade()) guide.HideTextBox(guide.currentKey);
        CameraTargetZoo.Instance.StartShipExpand();
        AudioGlobal.UIClickPay(false);
        AudioGlobal.UIMapMove();
    }

    Steps FadeLock(float from, float to)
    {
        if (mapNodeLock.Live?.Object.Get<CanvasGroup>() is not { } group) yield break;
        for (float time = 0; time < LockSeconds; time += Time.RealStep)
        {
            group.Alpha = float.Lerp(from, to, time / LockSeconds);
            yield return NextFrame;
        }
        // The loop ends before it reaches the last value, so it is set here exactly.
        group.Alpha = to;
    }

    Steps AirshipAnimation(int next)
    {
        if (next < 1 || next > mapNodes.Length) yield break;
        var from = mapNodes[Math.Max(next - 2, 0)].Rect.AnchoredPosition;
        var to = mapNodes[next - 1].Rect.AnchoredPosition;
        // With 25 nodes on 5 islands, next = 6 gives (6 + 5 - 1) / 5 - 1 = 1, the second island,
        // and with 5 screens the position 1 / 4. The Max avoids a division by zero if there is
        // only one screen.
        float scrollFrom = scrollRect.VerticalPosition, scrollTo = ScreenOf(next) / MathF.Max(srs.screens - 1, 1);
        for (float time = 0; time < FlightSeconds; time += Time.RealStep)
        {
            float part = Ease.SineInOut(time / FlightSeconds);
            mapShip.AnchoredPosition = Vector2.Lerp(from, to, part);
            scrollRect.VerticalPosition = float.Lerp(scrollFrom, scrollTo, part);
            yield return NextFrame;
        }
        mapShip.AnchoredPosition = to;
        scrollRect.VerticalPosition = scrollTo;
        AudioGlobal.UIUpgradeMap();
    }

    /// <summary>The island on which a level is. All islands have the same number of levels.</summary>
    int ScreenOf(int next) => (next + LevelsOfAnIsland - 1) / LevelsOfAnIsland - 1;

    int LevelsOfAnIsland => mapNodes.Length / numberOfIslands;

    void ShowBar(ZooAirshipUpgradeControllerBase levels, int level)
    {
        if (upgradeBar.Live is not { } bar) return;
        bar.On = true;
        if (UIController.Instance.zoo.Live?.upgradeBarText.Live is not { } text) return;
        var names = levels.GetAnimalsUnlockedAtLevel(level).Select(static genus => Texts.Get(genus + "Singular"));
        text.Value = Texts.Format("mapNewAnimals", Texts.List(names));
    }

    Steps ReturnCamera(ZooAirshipUpgradeControllerBase levels, int level)
    {
        yield return Seconds(textAppearDelay);
        AudioGlobal.UINewAnimalsSighted();
        ShowBar(levels, level);
        // The hold includes the delay of the text: with a hold of 3 seconds and a delay of 1, 2
        // seconds remain here.
        yield return Seconds(cameraHoldDuration - textAppearDelay);
        float duration = CameraTargetZoo.Instance.startCameraDuration;
        AudioGlobal.SwitchToUnpaused(duration);
        CameraTargetZoo.Instance.ShipExpandReturnToDefault();
        yield return Seconds(duration);
    }

    void Finish(ZooAirshipBase ship, ZooAirshipUpgradeControllerBase levels)
    {
        // Below, growing is cleared before the level select is hidden, so that OnDisable finds no
        // ship to put back.
        ShowMapAgain();
        srs.SetPos(-1);
        (ship.currentState, growing) = (ZooAirshipState.INTERACTABLE, null);
        Cloud.Provider.Storage.Save();
        if (levels.GetNextUpgrade() is not null) UIController.Instance.ShowZooMissions();
        UIController.Instance.OnZooUpgrade();
        UIController.Instance.HideLevelSelect();
        // Runs on the manager, because it waits for the player and the map will be gone by then.
        ZooAirshipManager.Instance.Run(TellWhatOpened());
    }

    /// <summary>If the player leaves during the animation, the airship and the map are put back to normal.</summary>
    public override void OnDisable()
    {
        base.OnDisable();
        ShowMapAgain();
        // Here growing is still set only if Finish wasn't reached. Outside the zoo the ship and
        // the camera are left as they are.
        if (growing.Live is { } ship && GM.Existing?.gameState == GameState.Zoo)
        {
            ship.currentState = ZooAirshipState.INTERACTABLE;
            CameraTargetZoo.Instance.ShipExpandReturnToDefault();
        }
        growing = null;
    }

    void ShowMapAgain()
    {
        upgradeBar.Live?.On = false;
        srs.Live?.snappingPaused = false;
        if (mapScreenGroup.Alive) (mapScreenGroup.Alpha, mapScreenGroup.Interactable) = (1, true);
    }

    static Steps TellWhatOpened()
    {
        yield return Waits.All(AnimalCaptureController.Instance.RecentlyCaptured());
        yield return Waits.All(ZooAirshipManager.Instance.OnZooUpgrade());
        TraderManager.Instance.OnZooUpgrade();
        // While the badge tutorial is unfinished, the ad, the gift event and the activity notice
        // are left out.
        if (BadgeManager.Instance.IsEnable() && !BadgeManager.Instance.IsTutorialComplete) yield break;
        AdManager.Instance.ShowAdInterstitial("UpgradeAirship", InterstitialTrigger.AirshipUnlocked);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.NEW_USER_GIFT);
        ActivityCollectionManager.Instance.CheckNotice();
    }
}
