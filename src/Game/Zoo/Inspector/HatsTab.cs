/*
 * Builds the view of the hats and stores its texts, bar and icons in the fields of an
 * InfoViewHats; both texts start empty and the bar starts at 0.
 */
using static Engine.Anchor;

namespace Trovano;

static class HatsTab
{
    /// <summary>
    /// The icons take 3 * 92 + 2 * 34 = 344 of the 400 in their row, so a fourth would not fit.
    /// </summary>
    const int Ranks = 3;

    public static InfoViewHats Build()
    {
        var root = Kit.Box("HatsView");
        var view = root.Add<InfoViewHats>(static v => v.viewType = InfoViewType.Hats);
        var rank = Kit.Text("Rank", "", Theme.Head.At(29));
        var points = Kit.Text("Points", "", Theme.Number.At(24));
        var bar = Kit.Bar("Bar", 0, Hue.Gold);
        GameObject[] hats = [.. Enumerable.Range(1, Ranks).Select(static i => Kit.Icon($"Hat{i}", "hat", 92))];
        (view.hatRankText, view.hatLevelXpText, view.hatLevelUpBar) = (rank.Get<Text>(), points.Get<Text>(), bar.GetInChildren<Bar>(hidden: true));
        view.hatsIcons = [.. hats.Select(static h => h.Get<Image>()!)];
        root.With(
            Kit.Row("Hats", 34, Centre).At(Top, 0, 0, 400, 96).With(hats),
            rank.Wide(Top, -98, 38),
            bar.At(Bottom, 0, 2, 460, 44), points.At(Bottom, 0, 2, 460, 44));
        return view;
    }
}
