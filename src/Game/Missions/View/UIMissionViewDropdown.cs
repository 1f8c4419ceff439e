/*
 * Puts a heading above a `UIMissionView`, with one face for the open state and one for the folded
 * state. A press on either face calls `ToggleDropdown`, which goes through the headings under the
 * same parent and lets `Show` set the faces and the list of each. `RefreshUI` reads the number of
 * cards, so the list must be refreshed before its heading.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The heading of a list, which folds and unfolds it. There is only room for one list, so the others fold when it opens.</summary>
public sealed class UIMissionViewDropdown : Component
{
    GameObject buttonDropdownCollapse = null!, buttonDropdownExpand = null!;

    public UIMissionView missionView = null!;
    public bool isInitiallyExpanded;

    public bool isExpanded { get; private set; }

    /// <summary>
    /// Both faces fill the same box and lead to the same method; `Show` decides which of them is
    /// visible.
    /// </summary>
    public static GameObject Build(string name, string term, UIMissionView list, bool isInitiallyExpanded)
    {
        var (open, folded) = (Face("Collapse", Look.Card, Theme.Ink, "down", term), Face("Expand", Look.Glass, Colour.White, "up", term));
        var root = Kit.Box(name).Sized(250, 54).With(open, folded);
        var dropdown = root.Add<UIMissionViewDropdown>(d =>
            (d.buttonDropdownCollapse, d.buttonDropdownExpand, d.missionView, d.isInitiallyExpanded) = (open, folded, list, isInitiallyExpanded));
        open.OnClick(dropdown, static d => d.ToggleDropdown());
        folded.OnClick(dropdown, static d => d.ToggleDropdown());
        return root;
    }

    static GameObject Face(string name, Look look, Colour ink, string arrow, string term) =>
        Kit.Panel(name, look, radius: 27).Fill().And<PressedSmaller>().And<Button>().With(
            Kit.Text("Text", "", Theme.Head.At(26).In(ink)).Term(term).Fill(16, 0, 48, 4),
            Kit.Icon("Arrow", arrow, 30).Tinted(ink).At(Right, -20, 2));

    /// <summary>Hidden if the list is empty.</summary>
    public void RefreshUI()
    {
        // Returns to the initial state, so a choice the player made before is lost. An empty list
        // is folded as well as hidden.
        Object.On = missionView.Pages.Count > 0;
        Show(isInitiallyExpanded && Object.On);
    }

    public void ToggleDropdown()
    {
        // This heading flips and the others get false. If A is open and B is pressed, A folds and
        // B opens; if A is pressed again, all are folded.
        foreach (var other in Object.Parent!.All<UIMissionViewDropdown>()) other.Show(other == this && !isExpanded);
    }

    void Show(bool expanded)
    {
        (isExpanded, buttonDropdownCollapse.On, buttonDropdownExpand.On) = (expanded, expanded, !expanded);
        missionView.ShowContent(expanded);
    }
}
