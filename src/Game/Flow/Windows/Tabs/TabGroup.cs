/*
 * Keeps a list of tabs, one of them picked, and makes their pages on demand. OnCreate collects the
 * tabs; a click reaches OnItemCallBack, while the SetDefault methods look a tab up by number or
 * name, and both ways end in Pick. Pick uses whatever callbacks are set at that moment, so the
 * owner sets them before it picks the first tab.
 */
namespace Trovano;

/// <summary>A group of tabs. One is open at a time, and its page is made when it is opened for the first time.</summary>
public sealed class TabGroup : Component
{
    /// <summary>Makes the page of a tab under this parent.</summary>
    public delegate GameObject? CreateContext(GameObject parent, string name, int index);

    public delegate void OnTabPageClick(string name, int index);

    readonly List<TabGroupItem> _tabList = [];
    CreateContext? _createContext;
    OnTabPageClick? _onTabPageClick;

    public GameObject _contextPageTrans = null!;

    /// <summary>Shown only while the tab "ChristmasSurprise" is open.</summary>
    public GameObject? badgepanel;

    public string _curTagName { get; private set; } = "";
    public int _curTagIndex { get; private set; } = -1;

    public override void OnCreate()
    {
        // Hidden tabs are collected too and take up a place, so numbers of -1, 5, -1 become 0, 5,
        // 2.
        Object.GetAll(_tabList, hidden: true);
        for (int i = 0; i < _tabList.Count; i++)
            if (_tabList[i]._tabPageIndex < 0) _tabList[i]._tabPageIndex = i;
    }

    public void SetCreateContextCall(CreateContext call) => _createContext = call;
    public void SetTabGroupItemClick(OnTabPageClick call) => _onTabPageClick = call;
    /// <summary>
    /// Looks for the tab's own number, not its place in the list. If no tab has it, the open tab
    /// stays.
    /// </summary>
    public void SetDefaultTagIndex(int index) => Pick(_tabList.Find(tab => tab._tabPageIndex == index));
    public void SetDefaultTagName(string name) => Pick(_tabList.Find(tab => tab._tabPageName == name));

    public void DeleteSomeTap(string name)
    {
        if (_tabList.Find(tab => tab._tabPageName == name) is not { } gone) return;
        // The other tabs keep their numbers, and no other tab is picked.
        _tabList.Remove(gone);
        gone.Object.On = false;
    }

    public void OnItemCallBack(TabGroupItem? item)
    {
        if (item is null) Log.Error($"{Object}: a tab button has no tab, please check its settings");
        else Pick(item);
    }

    void Pick(TabGroupItem? item)
    {
        if (item is null) return;
        (_curTagName, _curTagIndex) = (item._tabPageName, item._tabPageIndex);
        // A page that is no longer alive is made again. Without a maker the content stays null,
        // and the next pick tries again.
        if (!item._content.Alive) item._content = _createContext?.Invoke(_contextPageTrans, _curTagName, _curTagIndex);
        // By now the page has been asked for, but the tabs still have their former looks.
        _onTabPageClick?.Invoke(_curTagName, _curTagIndex);
        badgepanel?.On = _curTagName == "ChristmasSurprise";
        foreach (var tab in _tabList) tab.Show(picked: tab == item);
    }
}
