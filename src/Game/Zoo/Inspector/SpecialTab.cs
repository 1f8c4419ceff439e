/*
 * Builds the inspector view for enclosures of the special kind: a root box with three stories that
 * fill the same space, each a text above a row of buttons. The view component is created first
 * because the click handlers are bound to it, then the adopt buttons, and only then the stories
 * that take them in.
 */
using static Engine.Anchor;

namespace Trovano;

static class SpecialTab
{
    public static InfoViewSpecialEnclosure Build()
    {
        var root = Kit.Box("SpecialView");
        var view = root.Add<InfoViewSpecialEnclosure>(static v => v.viewType = InfoViewType.SpecialEnclosure);
        view.adoptButtonObject = Kit.Button("Adopt", Hue.Green, "", icon: "shop", style: Theme.Label.At(28)).Term("epicAdopt").OnClick(view, static v => v.OnAdopt());
        // Shares the row with the adopt button and starts hidden, so a fresh view offers adoption.
        view.disableAdoptButtonObject = Kit.Button("AllAdopted", Hue.Grey, "", icon: "check", style: Theme.Label.At(28)).Term("epicAllAdopted").Hidden();
        view.EpicView = Story("Epic", "epicPenWhy", view.adoptButtonObject, view.disableAdoptButtonObject);
        view.VIPView = Story("Vip", "vipPenWhy", Kit.Button("VipScreen", Hue.Gold, "", icon: "vip", style: Theme.Label.At(28)).Term("homeVip").OnClick(view, static v => v.OnPressVip()));
        view.evolutionView = Story("Evolution", "petPenWhy", Kit.Button("PetScreen", Hue.Green, "", icon: "bowl", style: Theme.Label.At(28)).Term("homePet").OnClick(view, static v => v.OnPressEvolution()));
        root.With(view.EpicView, view.VIPView, view.evolutionView);
        return view;
    }

    /// <summary>
    /// The inset of 96 on the well keeps the text clear of the button row, which takes 2 + 84 = 86
    /// at the bottom.
    /// </summary>
    static GameObject Story(string name, string term, params ReadOnlySpan<GameObject?> buttons) => Kit.Box(name).Fill().With(
        Kit.Panel("Well", Look.Well).Fill(0, 0, 0, 96).With(
            Kit.Text("Text", "", Theme.Body.At(26), wraps: true).Term(term).Set<Text>(static t => t.BestFit = true).Fill(20, 6, 20, 6)),
        Kit.Row("Ways", 12).Wide(Bottom, 2, 84).With(buttons));
}
