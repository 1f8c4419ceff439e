using static Trovano.DailyMissionType;
using Names = Trovano.ThinkingDataMissionDailyMissionConstants;

namespace Trovano;

// The way from a mission or a challenge to the place where it is done.
public sealed partial class DailyMissionManager
{
    static UIController Hud => UIController.Instance;

    public static bool IsDoneInARide(DailyMissionType task) => task is RunDistance or Transfer or SmashBoxObstacle or BreedingMatch or RunTotalTime or CaptureAnimal;

    public void GotoEvent_DailyMission(DailyMissionType task, ActiveWorldState mode)
    {
        Report.Event(Names.EVENTID, (Names.EVENTKEY_CHALLENGE_START, Names.EVENTVALUE_START));
        switch (task)
        {
            case var _ when IsDoneInARide(task):
                if (CheckCanGo(ZooAirshipManager.Instance.lastAirshipLoaded)) GM.Instance.TransitionToGame();
                break;
            case EnclosureUpgrade:
                VisitPen(ZooManager.Instance.GetExpensiveAffordableUpgrade());
                break;
            case StartRunWithDifferentAnimal:
                VisitPen(AnimalManager.Instance.GetAnimalsMeta().FirstOrDefault(species =>
                    species.enclosureBuilt.Value && !runDifferentAnimal.Value.Contains($"_{species.genusName}", StringComparison.Ordinal)));
                break;
            case ChangeHat:
                Hud.ShowHatSelection();
                break;
            case MapUpgrade:
                Hud.ShowLevelSelect();
                break;
        }
    }

    /// <summary>Without one, or while visitors are on board, he is in his zoo all the same.</summary>
    static void VisitPen(AnimalMeta? species)
    {
        if (species is not null && ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE } ship)
            ship.SelectEnclosure(ship.GetEnclosureForAnimalMeta(species));
    }

    /// <summary>A ride that cannot be paid begins nowhere.</summary>
    public static bool CheckCanGo(ZooAirshipType zooAirship) => zooAirship switch
    {
        ZooAirshipType.OCEAN => EnergyManager.Instance.HasCannisters(),
        ZooAirshipType.SPACE => EnergyManager.Instance.HasEnergy(),
        _ => true,
    };

    public void GoToEvent_Mission(Area area)
    {
        Report.Event(Names.EVENTID, (Names.EVENTKEY_MISSION_START, Names.EVENTVALUE_START));
        if (area is Area.None or Area.Tutorial) return;
        var airships = ZooAirshipUpgradeManager.Instance;
        var ship = airships.GetZooAirshipTypeByArea(area);
        if (!airships.IsAreaUnlocked(area))
        {
            if (ship == ZooAirshipType.REGULAR) Hud.ShowLevelSelect();
            return;
        }
        WorldManager.Instance.SetSelectedWorld(ship, WorldManager.Instance.GetWorldMetaByArea(area));
        Run(Transition(ship));
    }

    Steps Transition(ZooAirshipType ship)
    {
        const float arriving = 0.08f;
        if (ZooAirshipManager.Instance.lastAirshipLoaded != ship)
        {
            yield return All(GM.Instance.ZooToZooCoroutine(ship, ZooTransitionReason.None));
            yield return Seconds(arriving);
        }
        if (ZooAirshipManager.Instance.IsAirshipUnlocked(ship) && CheckCanGo(ship)) GM.Instance.TransitionToGame();
    }
}
