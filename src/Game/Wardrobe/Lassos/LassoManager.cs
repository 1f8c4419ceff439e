namespace Trovano;

/// <summary>The lassos to collect, and the one in the rider's hand.</summary>
public sealed partial class LassoManager : Singleton<LassoManager>
{
    /// <summary>The lasso that every player has.</summary>
    public const string UsualLasso = "lasso1001";

    const string GatedLasso = "lasso1011";

    LassoOnlineData? online;

    /// <summary>How many runs were begun.</summary>
    public readonly CloudInt playAllNumber = new("Lasso_PLay_Games", 0, PersistenceType.HighestAndLatest);

    public readonly CloudString curLassoId = new("curLassoId", UsualLasso, PersistenceType.Latest);

    /// <summary>The rider takes it again when he has no tries of another one left.</summary>
    internal readonly OwnBefore own = new("curLassoId", UsualLasso);

    /// <summary>All lassos of the table, and those that the publisher offers.</summary>
    public List<LassoData> AllLassoDatas = [], lassoDatas = [];

    /// <summary>The lasso that the rider holds now. In the wardrobe this is the one that he tries on.</summary>
    public LassoDef? curLasso;

    /// <summary>This window opens over the wardrobe, which covers the HUD.</summary>
    public GameWindow getTryTimesUI { get; } = new("Lasso/GetTryTimes/LassoGetTryTimesPanel", static () => UIController.Instance.hatRoot);

    public LassoskillsController lassoskillsController { get; } = new();
    public LassoTutorialController lassoTutorialController { get; } = new();
    public LassoOnlineData lassoOnlineData => online ??= OnlineParameter.Record<LassoOnlineData>(OnlineParameConstants.LASSO_DATA);

    /// <summary>True while the rider is on the stage and turns the lasso over his head.</summary>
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

    /// <summary>Replaces a lasso that is no longer offered by the usual one. The game may have been closed on the last ride with a lasso on trial.</summary>
    public override void OnStart()
    {
        Take(GetLassoData(curLassoId.Value) is null ? UsualLasso : curLassoId.Value);
        UpdateCurLasso();
    }

    static void AddButton() => HomeButtons.Add(new("Wardrobe", HomePlace.Own, 2, "wardrobe")
    {
        Shown = static () => HatManager.Instance.HasWonOne,
        // With each new hat the wardrobe's button is marked as new.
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

    /// <summary>Puts a lasso into the rider's hand and saves the choice.</summary>
    void Take(string id)
    {
        if (!IsEnable() || Player.Existing is null) return;
        PlayerCustomizer.Instance.SwitchToLasso(id);
        PlayerCustomizer.Instance.EquipLasso();
    }

    public void Sort() => lassoDatas.Sort(static (a, b) => a.CompareTo(b));

    public LassoData? GetLassoData(string id) => lassoDatas.Find(lasso => lasso.id == id);
    /// <summary>The lasso that is given away; null while there are no lassos.</summary>
    public LassoData? Free => lassoDatas.Find(static lasso => lasso.isFreeGet);

    public int GetLassoCount() => lassoDatas.Count;
    public int GetUnlockedLassoCount() => lassoDatas.Count(static lasso => lasso.IsUnlockLasso());
    public bool IsLassoUnlock(string id) => GetLassoData(id) is { } lasso && lasso.IsUnlockLasso();

    /// <summary>True if there is a lasso that the player can still win by using it.</summary>
    public bool IsHasTryLasso() => lassoDatas.Exists(static lasso => !lasso.IsUnlockLasso() && lasso.freeGetTryTimes > 0);

    /// <summary>The area in which the current lasso earns more; None if it has no such skill.</summary>
    public Area GetSkillArea() => Current?.GetAreaSkill()?.area ?? Area.None;

    LassoData? Current => curLasso.Live?.lassoData ?? GetLassoData(curLassoId.Value);

    public void SetCurLassoModel(bool visible) => curLasso.Live?.Object.On = visible;
    public void HideLassoModelAndUI() => curLasso.Live?.rope.SwitchOffRope();
}
