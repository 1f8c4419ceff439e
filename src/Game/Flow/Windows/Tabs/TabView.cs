namespace Trovano;

/// <summary>Tabs, of which one is picked and shows its page.</summary>
public sealed class TabView : Component
{
    public List<TabItemView?> _tabList = [];

    public override void OnCreate()
    {
        _tabList.RemoveAll(static tab => !tab.Alive);
        foreach (var tab in _tabList) tab!.SetCallBack(OnTabClick);
        SwitchTo(0);
    }

    public void SwitchTo(int index)
    {
        if (_tabList.ElementAtOrDefault(index) is { } tab) OnTabClick(tab);
    }

    void OnTabClick(TabItemView picked)
    {
        foreach (var tab in _tabList)
            foreach (var other in tab!.others) other.Live?.On = false;
        foreach (var tab in _tabList) tab!.RefreshState(tab == picked);
    }
}
