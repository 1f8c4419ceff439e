/*
 * Switches between the tabs of a list. Clicks, SwitchTo, Left and Right all come to OnTabClick,
 * which has RefreshTabState change the looks and the index and then calls the owner's delegate.
 * OnCreate opens the first tab itself, so a delegate set after that does not hear of it.
 */
namespace Trovano;

/// <summary>Tabs. One is open at a time and shows its page.</summary>
public sealed class TabView : Component
{
    public delegate void TabCall(TabItemView item);

    TabCall? _call;
    int _index;

    public List<TabItemView?> _tabList = [];

    public override void OnCreate()
    {
        _tabList.RemoveAll(static tab => !tab.Alive);
        foreach (var tab in _tabList) tab!.SetCallBack(OnTabClick);
        SwitchTo(0);
    }

    /// <summary>Sets what is called when a tab is opened.</summary>
    public void SetTabDelegate(TabCall call) => _call = call;

    public int GetIndex() => _index;

    public void SwitchTo(int index)
    {
        if (index >= 0 && index < _tabList.Count) OnTabClick(_tabList[index]);
    }

    public void Left() => Step(-1);
    public void Right() => Step(1);

    // Goes round once at most, because all tabs may be hidden.
    void Step(int by)
    {
        int count = _tabList.Count;
        for (int steps = 1; steps <= count; steps++)
        {
            // The second remainder lifts negative numbers: with 4 tabs, going left from 0 gives
            // -1, then (-1 + 4) % 4 = 3. The last step comes back to the present tab, which is
            // opened again if no other is shown.
            int next = ((_index + by * steps) % count + count) % count;
            if (_tabList[next] is not { Alive: true, Object.On: true }) continue;
            SwitchTo(next);
            return;
        }
    }

    public void OnTabClick(TabItemView? item)
    {
        RefreshTabState(item);
        if (item.Alive) _call?.Invoke(item);
    }

    public void RefreshTabState(TabItemView? item)
    {
        if (!item.Alive || _tabList.IndexOf(item) is var index && index < 0) return;
        // Hidden for all tabs before any is refreshed, so an object that belongs to two tabs stays
        // visible when either is open.
        foreach (var tab in _tabList)
            foreach (var other in tab!.others) other.Live?.On = false;
        foreach (var tab in _tabList) tab!.RefreshState(tab == item);
        // Set before the event goes out, so a listener that calls GetIndex gets the new tab.
        _index = index;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.EVENT_TABBUTTON_LEFT_RIGHT_MOVE, new OstrixAny<string>($"{index}{Object.Name}"));
    }
}
