namespace Trovano;

/// <summary>All effects that help the player now. Each stands here once, even if it has several sources.</summary>
public sealed class BuffListUI : Component
{
    /// <summary>With more effects than this there are two columns, because there is little room above the window of the pause.</summary>
    const int Rows = 2;

    static readonly BuffType[] inOrder =
    [
        BuffType.AngryTime, BuffType.LassoRange, BuffType.TameTime, BuffType.MissionCD, BuffType.MoreGold, BuffType.OceanCD, BuffType.ZooopenCD,
        BuffType.ClanDiscount, BuffType.EventRareAnimal,
    ];

    readonly List<BuffType> currentList = [];

    [Template("Ostrix/Prefabs/UI/Buff/BuffListUI")]
    static GameObject Build() =>
        Kit.Grid("BuffListUI", 1, BuffItemUI.Height, 8).Set<Grid>(static g => g.FillsLastRow = true).Wide(Anchor.Top, 0, 0).And<FitSize>().And<BuffListUI>();

    public override void OnCreate() => OstrixEventManager.Instance.Register(OstrixEventKey.REFRESH_SUBSCRIBE_EFFECT, this, _ => RefreshSubscribeEffect());

    public override void OnEnable()
    {
        Object.SiblingIndex = 0;
        RefreshSubscribeEffect();
    }

    public void RefreshSubscribeEffect()
    {
        // This list is made before the managers whose effects it shows.
        if (EvolutionManager.Existing is null) return;
        currentList.Clear();
        foreach (var row in Object.Children) row.DestroyNow();
        Add("UI/Shop/icon_missionmule", LastingEffects.MissionRefresh(), LastingEffects.MuleLeavesAt);
        Add("UI/Shop/icon_luckylamb", LastingEffects.RareAnimals());
        if (LastingEffects.CaptureTime() is { } faster)
        {
            Add(BuffManager.Instance.GetBuffConfig(BuffType.TameTime)?.icon, faster, BuffManager.Instance.GetBuffData(BuffType.TameTime)?.EndsAt ?? 0);
            currentList.Add(BuffType.TameTime);
        }
        foreach (var type in inOrder)
            if (BuffManager.Instance.GetBuffData(type) is { } buff && !currentList.Contains(type) && IsFelt(type))
            {
                Add(BuffManager.Instance.GetBuffConfig(type)?.icon, BuffManager.Describe(type, buff.param), buff.EndsAt);
                currentList.Add(type);
            }
        Get<Grid>()!.Columns = Object.ChildCount > Rows ? 2 : 1;
    }

    /// <summary>Ordinary rides have no animals of a festival, so this effect is not listed there.</summary>
    static bool IsFelt(BuffType type) =>
        type != BuffType.EventRareAnimal || GM.Instance.gameState == GameState.Zoo || GM.Instance.activeWorldState == ActiveWorldState.Special_Event;

    void Add(string icon, string? text, long end = 0)
    {
        if (text is not null) Add(Resources.Load<Sprite>(icon), text, end);
    }

    void Add(Sprite? icon, string text, long end)
    {
        if (GamePrefabsLoader.LoadUiPrefabs("Buff/BuffItemUI", Object) is not { } row) return;
        row.On = true;
        row.Get<BuffItemUI>()!.Init(icon, text, end);
    }
}
