namespace Trovano;

/// <summary>One tab: its two faces, its page, and other objects that are only shown with it.</summary>
public class TabItemView : Component
{
    TabView.TabCall? _call;

    /// <summary>The face that is shown, and can be touched, while another tab is open.</summary>
    public Button? _tabButton;

    public GameObject? _selected, panelContent;
    public List<GameObject?> others = [];

    public override void OnCreate() => _tabButton?.Click.Add(this, static tab => tab.OnTabItemClick());

    public void SetCallBack(TabView.TabCall call) => _call = call;
    public void OnTabItemClick() => _call?.Invoke(this);

    /// <summary>Hides the whole tab with its page, or shows it again.</summary>
    public virtual void SetEnable(bool enable)
    {
        Object.On = enable;
        panelContent.Live?.On = enable;
        foreach (var other in others) other.Live?.On = enable;
    }

    public virtual void RefreshState(bool enable)
    {
        _tabButton.Live?.Object.On = !enable;
        _selected.Live?.On = enable;
        panelContent.Live?.On = enable;
        if (!enable) return;
        foreach (var other in others) other.Live?.On = true;
    }
}
