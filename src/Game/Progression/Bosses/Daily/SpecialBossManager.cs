using Names = Trovano.ThinkingDataSpecialBossConstants;

namespace Trovano;

/// <summary>
/// The boss that comes back for a day. The first catch brings it into the zoo, and every later one brings trophies, which the player can exchange.
/// </summary>
public sealed partial class SpecialBossManager : Singleton<SpecialBossManager>
{
    const int None = -1;

    DailyBossData? daily;
    SpecialBossData? rules;
    DailyBossAnimal? hunted;

    public readonly SpecialBossLocalData localData = new();
    public readonly SpecialBossUIController uIController = new();

    public DailyBossData dailyOnlineData => daily ??= OnlineParameter.Record<DailyBossData>(OnlineParameConstants.Daily_BOSS_DATA);
    public SpecialBossData onlineData => rules ??= OnlineParameter.Record<SpecialBossData>(OnlineParameConstants.SPECIAL_BOSS_DATA);

    public override void OnCreate() => HomeButtons.Add(new("Boss", HomePlace.HubWhile, 4, "boss")
    {
        Activity = ActivityType.SpecialBoss,
        Shown = IsEnable,
        SecondsLeft = () => dailyOnlineData.GetRemindSeconds(),
        Version = () => IsEnable() ? dailyOnlineData.endTimeStr : "",
        Click = () =>
        {
            uIController.ShowSpecialBossMainUI();
            Report.Event(Names.EVENT_BOSSS, (Names.BOSS_EVENT_BUTTON, Names.BOSS_EVENT_BUTTON_CLICK));
        },
    });

    /// <summary>True while the boss can be hunted: its species and its world are unlocked.</summary>
    public bool IsEnable() => dailyOnlineData.IsEnable() && dailyOnlineData.GetRemindSeconds() > 0
        && ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= dailyOnlineData.Level
        && Present is { } boss && BossOf(boss) is { } known && BossMissionManager.RunsIn(known.World, known.Animal);

    /// <summary>The boss that is there now; null if there is none.</summary>
    public DailyBossAnimal? Present => dailyOnlineData.Present is >= 0 and var place ? dailyOnlineData.Animals[place] : null;

    internal static Boss? BossOf(DailyBossAnimal? animal)
    {
        if (animal is null) return null;
        foreach (var boss in BossBook.All)
            if (boss.Visitor == animal.Id) return boss;
        return null;
    }

    // The hunt that is under way.

    public bool bossMissionActivated => hunted is not null;
    internal Boss? Hunted => BossOf(hunted);
    public int bossMissionLevelID => GetActiveLevelId();
    public Area bossMissionWorld => BossOf(hunted)?.World ?? Area.None;
    public int GetActiveLevelId() => hunted?.Level ?? None;
    public string GetActiveAnimalId() => hunted?.Id ?? "";
    public AnimalVariantMetaBase? GetAnimalVariant() => hunted is null ? null : AnimalManager.Instance.GetAnimalVariant(hunted.Id);

    /// <summary>A player who already owns the boss begins the hunt on its back.</summary>
    public string GetActiveStartAnimalId() => hunted is null ? "" : ZooManager.Instance.HasAnimalById(hunted.Id) ? hunted.Id : BossOf(hunted)?.Mount ?? "";

    /// <summary>The mission that the pages of a run show. Its id is higher than those of all boss missions, so it is never taken for one of them.</summary>
    public Mission? GetActivateBossMission() => BossOf(hunted) is { } boss && GetAnimalVariant() is AnimalVariantMeta prize
        ? BossMission.MissionFor(BossMissionManager.FirstId + BossMissionManager.Instance.bossMissions.Count, boss, prize)
        : null;

    /// <summary>Begins the hunt for today's boss, from the ship that flies to its world.</summary>
    public void Hunt()
    {
        if (!IsEnable() || Present is not { } boss) return;
        BossMissionManager.Instance.DeactivateBossMission();
        hunted = boss;
        GM.Instance.activeWorldState = ActiveWorldState.Special_Boss;
        Report.Event(ThinkingDataSpecialBossConstants.EVENT_BOSSS, (ThinkingDataSpecialBossConstants.BOSS_EVENT_CHALLENGE, boss.Id));
        if (ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR) GM.Instance.StartGame();
        else GM.Instance.TransitionZooToZoo(ZooAirshipType.REGULAR, static () => GM.Instance.StartGame());
    }

    /// <summary>Ends the hunt. The caller has to reset <c>activeWorldState</c>.</summary>
    public void DeactivateSpecialBossMission() => hunted = null;
}
