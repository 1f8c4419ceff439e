/*
 * Builds the decorations tab: a shelf over its whole area, with a level flag and a token counter
 * at the top right.
 */
using static Engine.Anchor;

namespace Trovano;

static class DecorationsTab
{
    public static InfoViewDecoration Build()
    {
        var root = Kit.Box("DecorationsView");
        var view = root.Add<InfoViewDecoration>(static v => v.viewType = InfoViewType.Decorations);
        // The counter starts hidden; its panel, icon and number are given to the view separately,
        // so each can be changed alone.
        root.With(
            DecorationShelf.Build(out view.content).Fill(),
            Kit.Flag("", Hue.Violet, "Level").At(TopRight, 0, 108, 108, 27).Is(out view.currentLevelText),
            Kit.Panel("Tokens", Look.Glass).At(TopRight, -120, 118, 118, 34).Hidden().Is(out view.tokenTextPanel).With(
                Kit.Icon("Icon", "star", 42).At(Left, -10, 0).Is(out view.tokenIcon), Kit.Text("Number", "", Theme.Number.At(22)).Fill(34, 0, 6, 0).Is(out view.tokenText)));
        return view;
    }
}
