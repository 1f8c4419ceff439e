namespace Trovano;

/// <summary>A panel with several pages, and a button on each side that leads to the next one.</summary>
public abstract class SpecialBossNaviBaseUI : Component
{
    public GameObject leftButton = null!, rightButton = null!;

    public int selectIndex { get; protected set; }
    public abstract int SelectMax { get; }

    public override void OnCreate() => Initialise();

    public virtual void Initialise() => RefreshView();

    public virtual void RefreshView() => (leftButton.On, rightButton.On) = (selectIndex > 0, selectIndex < SelectMax);

    public virtual void OnLeftClick() => Select(Math.Max(selectIndex - 1, 0));
    public virtual void OnRightClick() => Select(Math.Min(selectIndex + 1, Math.Max(SelectMax, 0)));

    void Select(int index)
    {
        selectIndex = index;
        RefreshView();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SPECIAL_BOSS_SELECT);
    }
}
