/*
 * Lays out the pen's tab with three bodies in the same place, for the levels, the building site
 * and the animal not yet found; UpdateView turns on the one that fits. The build and upgrade
 * buttons go into the row that the caller passes in, outside this tab's root. They don't vanish
 * with the root, so OnDisable has to hide them.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class InfoViewEnclosure
{
    /// <summary>
    /// Nine pips take 9 * 50 + 8 * 6 = 498 in width, and each further level would add 56.
    /// </summary>
    const float PipSize = 50, PipGap = 6;

    public static InfoViewEnclosure Build(GameObject buttons)
    {
        var root = Kit.Box("EnclosureView");
        var view = root.Add<InfoViewEnclosure>(static v => v.viewType = InfoViewType.Enclosure);
        // Made before the layout, because the row of pips takes its objects from this array. Index
        // 0 stands for level 1.
        view.levelButtons = [.. Enumerable.Range(0, MAX_LEVEL).Select(Pip)];
        root.With(
            Kit.Box("body").Fill().And<ReadsInOrder>().Is(out view.body).With(
                Kit.Text("Level", "", Theme.Head.At(30), Left).At(TopLeft, 2, -4, 124, PipSize).Is(out view.currentLevelText),
                Kit.Row("Pips", PipGap, Right).Wide(Top, -4, PipSize, 128, 0).With([.. view.levelButtons.Select(static b => b.Object)]),
                Kit.Panel("Well", Look.Well).Fill(0, PipSize + 18, 0, 0).And<ReadsInOrder>().With(
                    Kit.Text("Next", "", Theme.Small.At(22), Left).At(TopLeft, 18, -8, 500, 30).BestFit().Is(out view.nextStatObject),
                    Kit.Flag("", Hue.Violet, "Max").Term("MaxLevel").At(TopLeft, 14, 4, 190, 40).Hidden().Is(out view.maxLevelPanel),
                    Kit.Text("Stat", "", Theme.Body.At(26), Left, wraps: true).Fill(18, 36, 100, 6).Is(out view.statText),
                    Kit.RoundButton("All", Hue.Pale, "missions", 72).At(Right, -16, 2).OnClick(view, static v => v.ShowLevelInfo()))),
            Kit.Panel("bodyNoEnclosure", Look.Well).Fill().And<ReadsInOrder>().Hidden().Is(out view.bodyNoEnclosure).With(
                Kit.Icon("Hammer", "hammer", 120).At(Left, 24, 0),
                Kit.Text("Text", "", Theme.Body.At(27), Left, wraps: true).Term("pensNeedBuilding").Fill(170, 16, 24, 16)),
            Kit.Panel("bodyNoAnimal", Look.Well).Fill().And<ReadsInOrder>().Hidden().Is(out view.bodyNoAnimal).With(
                Kit.Icon("Glass", "binoculars", 120).At(Left, 24, 0),
                Kit.Text("Where", "", Theme.Body.At(26), Left, wraps: true).Fill(170, 16, 24, 16).Is(out view.animalLocationText)));

        view.buildButton = Buy("Build", "buildEnclosure", buttons);
        view.upgradeButton = Buy("Upgrade", "Upgrade", buttons).With(CheaperSign.Build(SubscribePlusType.UpgradeEnclosureCost));
        return view;
    }

    static LevelButton Pip(int level)
    {
        // The name must stay a plain number, since the press reads the level from it: index 3 is
        // named "4", and its press calls ShowStat(3).
        var pip = Kit.TouchArea($"{level + 1}").Sized(PipSize, PipSize).And<PressedSmaller>();
        // ShowStat turns this on for the level whose text is shown. It reaches 6 beyond the disc
        // on each side, so it is seen as a rim.
        var told = Kit.Panel("bar", Look.Chosen, radius: 30).Fill(-6, -6, -6, -6).Hidden();
        var disc = Kit.Panel("Disc", Look.Disc, Hue.Grey).Fill();
        pip.With(told, disc, Kit.Text("Number", $"{level + 1}", Theme.Number.At(28)).Fill());
        // A press shows what this level brings. The number of the level is the object's name.
        pip.OnClick(pip, static p => p.GetInParents<InfoViewEnclosure>()?.ShowStat(int.Parse(p.Name) - 1));
        return pip.Add<LevelButton>(b => (b.bar, b.ring) = (told, disc.Get<Panel>()));
    }
}
