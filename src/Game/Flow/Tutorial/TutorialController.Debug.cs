namespace Trovano;

public sealed partial class TutorialController
{
    /// <summary>For tests: gives the player the zoo that he would have after the lesson.</summary>
    public void Debug_SkipTutorial()
    {
        const int pocketMoney = 1000;
        foreach (var (variant, name) in ((string, string)[])[("buffalo0", "Buff"), ("zebra0", "Zeb")])
            ZooManager.Instance.AddIndividualAnimal(AnimalManager.Instance.GetAnimalVariant(variant), name, constructEnclosure: true);
        AnimalManager.Instance.GetAnimalMeta(GenusName.buffalo)!.enclosureBuilt.Value = true;
        activeState = eTutorialState.Inactive;
        if (RegularAirship is { } airship && !airship.IsAreaUnlocked(Area.Savannah))
        {
            EconomyManager.Instance.EarnMoney(pocketMoney, "debug", "cheating");
            airship.UnlockWorld();
            airship.DEBUG_QuickUpgradeShip();
        }
        if (MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR) is { } missions)
        {
            foreach (var tracked in missions.trackedMissions)
                if (tracked.missionInstance is { status: MissionStatus.active } mission) mission.status = MissionStatus.complete;
            // The first missions are part of the lesson, so they are skipped too.
            missions.missionCount.Value = Math.Max(missions.missionCount.Value, missions.InitialSequenceOfMissions);
        }
        Cloud.Provider.Storage.Save();
        Scene.Load("GameScene");
    }
}
