using Names = Trovano.ThinkingDataSpecialBossConstants;

namespace Trovano;

/// <summary>
/// The boss that comes back for a day. The first catch brings it into the zoo, every later one brings trophies, which an exchange
/// takes.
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

    /// <summary>Only while the button leads somewhere: the boss's species and world are open.</summary>
    public bool IsEnable() => dailyOnlineData.IsEnable() && dailyOnlineData.GetRemindSeconds() > 0
        && ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= dailyOnlineData.Level
        && Present is { } boss && BossOf(boss) is { } known && BossMissionManager.RunsIn(known.World, known.Animal);

    /// <summary>Who is there today.</summary>
    public DailyBossAnimal? Present => dailyOnlineData.Present is >= 0 and var place ? dailyOnlineData.Animals[place] : null;

    internal static Boss? BossOf(DailyBossAnimal? animal)
    {
        if (animal is null) return null;
        foreach (var boss in BossBook.All)
            if (boss.Visitor == animal.Id) return boss;
        return null;
    }

    // The hunt under way.

    public bool bossMissionActivated => hunted is not null;
    public int bossMissionLevelID => GetActiveLevelId();
    public Area bossMissionWorld => BossOf(hunted)?.World ?? Area.None;
    public int GetActiveLevelId() => hunted?.Level ?? None;
    public string GetActiveAnimalId() => hunted?.Id ?? "";
    public AnimalVariantMetaBase? GetAnimalVariant() => hunted is null ? null : AnimalManager.Instance.GetAnimalVariant(hunted.Id);

    /// <summary>Whoever owns the boss begins on its back.</summary>
    public string GetActiveStartAnimalId() => hunted is null ? "" : ZooManager.Instance.HasAnimalById(hunted.Id) ? hunted.Id : BossOf(hunted)?.Mount ?? "";

    /// <summary>For the pages of a run. Its number lies behind those of the boss missions, so it is none of them.</summary>
    public Mission? GetActivateBossMission() => BossOf(hunted) is { } boss && GetAnimalVariant() is AnimalVariantMeta prize
        ? BossMission.MissionFor(BossMissionManager.FirstId + BossMissionManager.Instance.bossMissions.Count, boss, prize)
        : null;

    /// <summary>Sets out for the boss of today, from the ship that flies to its world.</summary>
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

    /// <summary>The state of the world is left to the caller.</summary>
    public void DeactivateSpecialBossMission() => hunted = null;
}
