namespace Trovano;

/// <summary>The lassos to collect, and the one in the rider's hand.</summary>
public sealed partial class LassoManager : Singleton<LassoManager>
{
    /// <summary>Everybody has it, and whoever cannot use another one falls back on it.</summary>
    public const string UsualLasso = "lasso1001";

    const string GatedLasso = "lasso1011";

    LassoOnlineData? online;

    /// <summary>Runs that were begun.</summary>
    public readonly CloudInt playAllNumber = new("Lasso_PLay_Games", 0, PersistenceType.HighestAndLatest);

    public readonly CloudString curLassoId = new("curLassoId", UsualLasso, PersistenceType.Latest);

    /// <summary>All that there are, and those that are offered.</summary>
    public List<LassoData> AllLassoDatas = [], lassoDatas = [];

    /// <summary>On the rider now: in the wardrobe the one that he tries on.</summary>
    public LassoDef? curLasso;

    /// <summary>Lies on the wardrobe, which covers the HUD.</summary>
    public GameWindow getTryTimesUI { get; } = new("Lasso/GetTryTimes/LassoGetTryTimesPanel", static () => UIController.Instance.hatRoot);

    public LassoskillsController lassoskillsController { get; } = new();
    public LassoTutorialController lassoTutorialController { get; } = new();
    public LassoOnlineData lassoOnlineData => online ??= OnlineParameter.Record<LassoOnlineData>(OnlineParameConstants.LASSO_DATA);

    /// <summary>The rider is on stage, and the loop turns over his head.</summary>
    public bool isInitLassoMadel => IsShowingWon || UIController.Existing?.characterEquipmentSettingUI is { Object.Shown: true };

    [Reported] static int LassosOwned => Existing?.GetUnlockedLassoCount() ?? 0;

    public bool IsEnable() => lassoOnlineData.IsEnable();

    public override void OnCreate()
    {
        AddButton();
        if (!IsEnable()) return;
        AllLassoDatas = [.. LassoRow.All.Select(static row => new LassoData(row))];
        lassoDatas = AllLassoDatas.FindAll(lasso => lasso.isOpen && (lasso.id != GatedLasso || lassoOnlineData.isOpenLasso1011));
        Sort();
    }

    /// <summary>A lasso that is no longer offered is put away for the usual one.</summary>
    public override void OnStart() => Take(GetLassoData(curLassoId.Value) is null ? UsualLasso : curLassoId.Value);

    static void AddButton() => HomeButtons.Add(new("Wardrobe", HomePlace.Own, 2, "wardrobe")
    {
        Shown = static () => HatManager.Instance.HasWonOne,
        // Each new hat is something to try on.
        Version = static () => Instance.Collected(),
        Click = static () => UIController.Instance.ShowHatSelection(),
    });

    (int Hats, string Text) collected = (0, "");

    string Collected()
    {
        int hats = HatManager.Instance.numberOfUnlockedHats;
        if (hats != collected.Hats) collected = (hats, $"{hats}");
        return collected.Text;
    }

    /// <summary>Into the rider's hand, and kept there.</summary>
    void Take(string id)
    {
        if (!IsEnable() || Player.Existing is null) return;
        PlayerCustomizer.Instance.SwitchToLasso(id);
        PlayerCustomizer.Instance.EquipLasso();
    }

    public void Sort() => lassoDatas.Sort(static (a, b) => a.CompareTo(b));

    public LassoData? GetLassoData(string id) => lassoDatas.Find(lasso => lasso.id == id);
    /// <summary>The one that is given away; none while there are no lassos.</summary>
    public LassoData? Free => lassoDatas.Find(static lasso => lasso.isFreeGet);

    public int GetLassoCount() => lassoDatas.Count;
    public int GetUnlockedLassoCount() => lassoDatas.Count(static lasso => lasso.IsUnlockLasso());
    public bool IsLassoUnlock(string id) => GetLassoData(id) is { } lasso && lasso.IsUnlockLasso();

    /// <summary>Something can still be won by trying it.</summary>
    public bool IsHasTryLasso() => lassoDatas.Exists(static lasso => !lasso.IsUnlockLasso() && lasso.freeGetTryTimes > 0);

    /// <summary>The area in which the lasso on the rider earns more, if it has one.</summary>
    public Area GetSkillArea() => Current?.GetAreaSkill()?.area ?? Area.None;

    LassoData? Current => curLasso.Live?.lassoData ?? GetLassoData(curLassoId.Value);

    public void SetCurLassoModel(bool visible) => curLasso.Live?.Object.On = visible;
    public void HideLassoModelAndUI() => curLasso.Live?.rope.SwitchOffRope();
}
