using static Trovano.DailyMissionType;
using Names = Trovano.ThinkingDataMissionDailyMissionConstants;

namespace Trovano;

// How the player gets from a mission or a challenge to the place where it is done.
public sealed partial class DailyMissionManager
{
    static UIController Hud => UIController.Instance;

    public static bool IsDoneInARide(DailyMissionType task) =>
        task is RunDistance or Transfer or SmashBoxObstacle or BreedingMatch or RunTotalTime or CaptureAnimal;

    /// <param name="mode">The kind of ride in which the challenge counts.</param>
    public void GotoEvent_DailyMission(DailyMissionType task, ActiveWorldState mode)
    {
        Report.Event(Names.EVENTID, (Names.EVENTKEY_CHALLENGE_START, Names.EVENTVALUE_START));
        WayTo(task, mode)?.Invoke();
    }

    /// <summary>Features whose challenges are done on a screen of their own have a line here.</summary>
    static Action? WayTo(DailyMissionType task, ActiveWorldState mode) => task switch
    {
        _ when mode == ActiveWorldState.PVP => PVPManager.Instance.ui.ShowMainUI,
        RunPVPGame or PVPWiner => PVPManager.Instance.ui.ShowMainUI,
        StartRunWithProp when OnlineParameter.GetBoostEventSwitch() => BoostEventManager.Instance.ShowMainUI,
        LuckDraw => LuckyDrawManager.Instance.OpenLuckyDraw,
        EnclosureUpgrade => static () => VisitPen(ZooManager.Instance.GetExpensiveAffordableUpgrade() ?? ZooManager.Instance.GetCheapestStep(Area.None)
            ?? AnimalManager.Instance.GetAnimalsMeta().FirstOrDefault(CanEarnALevel)),
        StartRunWithDifferentAnimal => static () => VisitPen(AnimalManager.Instance.GetAnimalsMeta().FirstOrDefault(NotRiddenToday)),
        ChangeHat => static () => Hud.ShowHatSelection(CharacterEquipmentUIBase.UIType.Hat),
        MapUpgrade => UnlockAreaManager.Instance.OpenMapUI,
        _ when IsDoneInARide(task) => GM.Instance.RideHere,
        _ => null,
    };

    /// <summary>On the farther ships levels are not for sale. The page of a pen tells there what brings the next one.</summary>
    static bool CanEarnALevel(AnimalMeta species) =>
        species.isRegularAnimal && ZooManager.Instance.Tamed(species) > 0 && !ZooManager.Instance.IsGenusMaxLevel(species);

    static bool NotRiddenToday(AnimalMeta species) =>
        species.enclosureBuilt.Value && !Instance.runDifferentAnimal.Value.Contains($"_{species.genusName}", StringComparison.Ordinal);

    /// <summary>Shows the pen of this species on its own ship. If there is none, or while visitors are on board, the player just stays where he is.</summary>
    static void VisitPen(AnimalMeta? species)
    {
        var ships = ZooAirshipManager.Instance;
        if (species is not null) ships.Run(ships.Welcome(AnimalManager.Instance.GetAnimalAirshipType(species), Show));

        Steps Show(ZooAirshipBase ship)
        {
            ship.SelectEnclosure(ship.GetEnclosureForAnimalMeta(species));
            yield break;
        }
    }

    public void GoToEvent_Mission(Area area)
    {
        Report.Event(Names.EVENTID, (Names.EVENTKEY_MISSION_START, Names.EVENTVALUE_START));
        if (area is not (Area.None or Area.Tutorial)) GM.Instance.RideIn(area);
    }
}
