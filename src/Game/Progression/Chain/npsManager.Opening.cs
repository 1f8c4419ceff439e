/*
 * Opens the next node of the chain and brings the rest of the game into line with it.
 * UnlockActiveNode is the paid way: it checks the requirements, takes the money, calls OpenNode
 * and then runs ShowWhatCame for the visible part. OpenNode alone does the lasting change, without
 * payment or show: it raises the saved level, updates the airship, sets the targets for the
 * following node and saves. Code after the raise sees the new level through UnlockLevel, lastNode
 * and activeNode.
 */
using Names = Trovano.ThinkingDataProgressionConstants;

namespace Trovano;

// Opening the next node.
public sealed partial class npsManager
{
    public void UnlockActiveNode()
    {
        // The cost is left out of the check because MakePayment itself refuses when it fails.
        // Price and the "nps" label are read before OpenNode, so both belong to the old level. The
        // payment isn't saved on its own, as OpenNode saves at its end.
        if (!UnlockRequirementsMet(checkCost: false) || !EconomyManager.Instance.MakePayment(Price, "shipUpgrade", "nps" + UnlockLevel, save: false)) return;
        OpenNode();
        Deeds.EnlargedTheShip();
        if (TutorialController.Instance.tutorialTextBox.Live is { } guide && guide.IsNpsUpgrade()) guide.HideTextBox(guide.currentKey);
        UIController.Instance.npsHideProgression();
        Run(ShowWhatCame());
    }

    /// <summary>Shows the new pens being built, and then everything else that the node has brought.</summary>
    Steps ShowWhatCame()
    {
        // OpenNode has already raised the level, so lastNode is the node just bought. Nodes with
        // rare skins skip the building of pens.
        if (lastNode is { BringsPens: true } node && ZooAirshipManager.Instance.GetAirship() is { } ship)
        {
            foreach (var genus in node.genusNames)
                if (AnimalManager.Instance.GetAnimalMeta(genus) is { } species && ship.GetEnclosureForAnimalMeta(species) is null)
                    ship.ConstructEnclosure(species);
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.ZOO_ENCLOSURE_BOUNDS_CHANGE);
            yield return Waits.All(ship.ShowNewPens(node.genusNames));
        }
        TraderManager.Instance.OnZooUpgrade();
        RewardManager.Instance.CheckUnlockAnimal();
        yield return Waits.All(ZooAirshipManager.Instance.OnZooUpgrade());
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.NEW_USER_GIFT);
    }

    /// <summary>Opens the next node without paying for it or showing it.</summary>
    void OpenNode()
    {
        if (activeNode is not { } node) return;
        // Must come before the calls below, which read the new level; node still holds the one
        // being opened.
        unlocked.Value = UnlockLevel + 1;
        foreach (var genus in node.genusNames) AnimalManager.Instance.GetAnimalMeta(genus)?.HasZooSlotVerified(false);
        KeepTheAirshipInStep(node);
        AskForTheNext();
        BreedingManager.Instance.npsOnActiveNodeUnlocked();
        ParkManager.Instance.npsOnActiveNodeUnlocked();
        BoostedRunManager.Instance.OnNPSUnlock(UnlockLevel);
        BadgeManager.Instance.RewardByMapUnlock(node.area, GetAreaLevel(node.area));
        AchievementManager.Instance.CheckAchievement(AchievementType.ZooLevel);
        Report.Event(SwrveNPSAnalyticConstants.EVENT_NPS_UPGRADE, (SwrveNPSAnalyticConstants.NODE_LEVEL, UnlockLevel));
        Report.Event(Names.EVENT_PROGRESSION, (ABTesting.NPSLegacyProgression ? Names.PK_PROGRESS_V2 : Names.PK_PROGRESS, UnlockLevel));
        if (UnlockLevel == 2) Report.GuidedStep(ThinkingDataTutorialNewConstants.STEP_UPGRADE_SHIP_LEVEL_2);
        if (UnlockLevel == 3) Report.GuidedStep(ThinkingDataTutorialNewConstants.STEP_UPGRADE_SHIP_LEVEL_3);
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Raises the airship's own levels as far as needed, because the places of worlds on the ship depend on them.</summary>
    void KeepTheAirshipInStep(ProgressionNode node)
    {
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR) is not { } airship) return;
        // The loop relies on UnlockWorld to raise LastUnlockedAreaIdx until it reaches this place.
        // A world already reached only has its level updated.
        int place = airship.ConvertAreaToIndex(node.area);
        while (place > airship.LastUnlockedAreaIdx) airship.UnlockWorld();
        airship.UpdateAreaLevel(place, GetAreaLevel(node.area));
    }

    /// <summary>Sets what the next node requires. It never asks for more pen levels than the player's animals can still reach.</summary>
    void AskForTheNext()
    {
        // After the last node there is nothing to ask for, and the old targets stay.
        if (activeNode is not { } next) return;
        var (missions, pens) = (next.Missions, next.PenLevels);
        if (ABTesting.NPSLegacyProgression && ABTesting.NPSLegacyProgressionUpgrades.ElementAtOrDefault(UnlockLevel) is { } older)
            (missions, pens) = (older.missionsRequired, older.enclosureUpgradesRequired);
        // Targets are totals, not remainders: with 12 missions done and 3 required, the target is
        // 15.
        CloudUnlockRequirementMissionTarget.Value = LevelSpawner.Instance.TotalMissionCount + missions;
        // With 18 levels reached, 5 required and 20 possible, the target is 20 instead of 23,
        // which could not be met before the next node brings new pens.
        CloudUnlockRequirementEnclosureTarget.Value = Math.Min(PenLevels + pens, HighestPenLevels);
    }

    public void DebugUnlockActiveNode(int count)
    {
        // Calls beyond the end of the chain do nothing, so count may be larger than the number of
        // nodes left.
        for (int i = 0; i < count; i++) OpenNode();
    }
}
