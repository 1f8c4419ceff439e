namespace Trovano;

/// <summary>One tab: its two looks and its page.</summary>
public sealed class TabGroupItem : Component
{
    public string _tabPageName = "";

    /// <summary>If this is below 0, the tab gets the number of its place in the group.</summary>
    public int _tabPageIndex = -1;

    public GameObject? _selectButton, _selected, _content;

    public override void OnCreate() => _selectButton?.Get<Button>()?.Click.Add(this, static tab => tab.Object.GetInParents<TabGroup>()?.OnItemCallBack(tab));

    internal void Show(bool picked)
    {
        _selectButton?.On = !picked;
        _selected?.On = picked;
        _content.Live?.On = picked;
    }
}
