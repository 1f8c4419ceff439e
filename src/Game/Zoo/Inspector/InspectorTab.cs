using static Engine.Anchor;

namespace Trovano;

/// <summary>A tab over the inspector: an icon, and beside it a word while the tab is open. So all tabs of a pen fit side by side.</summary>
static class InspectorTab
{
    public const float Height = 74;
    const float Folded = 86, Unfolded = 206, Gap = 6, IconSize = 52;

    public static GameObject Build(string term, string icon, InfoViewBase view)
    {
        view.tabSelected = Kit.Panel("Selected", Look.PickedTab).Fill(Gap / 2, 0, Gap / 2, 0).Hidden().With(Kit.Row("Face", 7, Centre).Fill(0, -2, 0, 2).With(
            Kit.Icon("Icon", icon, IconSize), Kit.Text("Text", "", Theme.Head.At(26)).Term(term).And<FitSize>(static f => f.Width = true)));
        view.tabUnselected = Kit.Panel("Unselected", Look.Tab).Fill(Gap / 2, 0, Gap / 2, 0).And<Button>().Turns().With(
            Kit.Icon("Icon", icon, IconSize - 4).At(Centre, 0, -2));
        // The gap between two tabs belongs to them: what stands behind it must not be pressed there.
        return view.tabRoot = Kit.TouchArea(term).Sized(Folded, Height).With(view.tabSelected, view.tabUnselected);
    }

    public static void Unfold(GameObject tab, bool picked) => tab.Sized(picked ? Unfolded : Folded, Height);
}
