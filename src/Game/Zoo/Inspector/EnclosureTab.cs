/*
 * Builds the tab of a plain pen. Three bodies share the same area: the level details, a hint that
 * the pen must be built, and a hint where to find the animal; only the first starts visible. The
 * buttons for building and upgrading do not belong to the tab's own tree but go into the container
 * passed to Build, while the view keeps references to them.
 */
using static Engine.Anchor;

namespace Trovano;

static class EnclosureTab
{
    const float PipSize = 50, PipGap = 6;

    public static InfoViewEnclosure Build(GameObject buttons)
    {
        var root = Kit.Box("EnclosureView");
        var view = root.Add<InfoViewEnclosure>(static v => v.viewType = InfoViewType.Enclosure);
        // Made before the bodies, because the row below takes its children from this array.
        view.levelButtons = [.. Enumerable.Range(0, InfoViewEnclosure.MAX_LEVEL).Select(Pip)];
        view.currentLevelText = Text("Level", Theme.Head.At(30), out var level);
        view.statText = Text("Stat", Theme.Body.At(26), out var stat, wraps: true);
        view.animalLocationText = Text("Where", Theme.Body.At(26), out var where, wraps: true);
        view.maxLevelPanel = Kit.Flag("", Hue.Violet, "Max").Term("MaxLevel").At(TopLeft, 14, 4, 190, 40).Hidden();
        view.nextStatObject = Kit.Text("Next", "", Theme.Small.At(22), Left).At(TopLeft, 18, -8, 500, 30).Set<Text>(static t => t.BestFit = true);

        // The next-level text and the "Max" flag lie over the same corner of the well, so the flag
        // starts hidden.
        view.body = Kit.Box("body").Fill().With(
            level.At(TopLeft, 2, -4, 124, PipSize),
            Kit.Row("Pips", PipGap, Right).Wide(Top, -4, PipSize, 128, 0).With([.. view.levelButtons.Select(static b => b.Object)]),
            Kit.Panel("Well", Look.Well).Fill(0, PipSize + 18, 0, 0).With(
                view.nextStatObject, view.maxLevelPanel, stat.Fill(18, 36, 100, 6),
                Kit.RoundButton("All", Hue.Pale, "missions", 72).At(Right, -16, 2).OnClick(view, static v => v.ShowLevelInfo())));
        view.bodyNoEnclosure = Kit.Panel("bodyNoEnclosure", Look.Well).Fill().Hidden().With(
            Kit.Icon("Hammer", "hammer", 120).At(Left, 24, 0),
            Kit.Text("Text", "", Theme.Body.At(27), Left, wraps: true).Term("pensNeedBuilding").Fill(170, 16, 24, 16));
        view.bodyNoAnimal = Kit.Panel("bodyNoAnimal", Look.Well).Fill().Hidden().With(
            Kit.Icon("Glass", "binoculars", 120).At(Left, 24, 0), where.Fill(170, 16, 24, 16));

        root.With(view.body, view.bodyNoEnclosure, view.bodyNoAnimal);

        view.buildButton = Buy("Build", "buildEnclosure", buttons, out view.buildEnclosureText);
        view.upgradeButton = Buy("Upgrade", "Upgrade", buttons, out view.upgradeText);
        return view;
    }

    /// <summary>
    /// Returns the component for the view to write to, and hands out its object so that Build can
    /// place it later.
    /// </summary>
    static Text Text(string name, TextStyle style, out GameObject text, bool wraps = false)
    {
        text = Kit.Text(name, "", style, Left, wraps);
        return text.Get<Text>()!;
    }

    /// <summary>What it does stands above what it costs.</summary>
    public static GameObject Buy(string name, string term, GameObject buttons, out Text? price)
    {
        // The panel is looked up at the press, not now, and nothing happens if there is none.
        // Building and upgrading share this one handler, which passes the selected pen on to the
        // zoo screen.
        var button = Kit.Button(name, Hue.Green, "", icon: "coin", sub: "", style: Theme.Big.At(40)).Main().OnClick(static () => UIController.Instance.zooAnimalInfoPanel?.Upgrade());
        // Both paths must match the parts Kit.Button creates, or the lookup fails here.
        button.Find("Face/Sub")!.Term(term);
        price = button.Find("Face/Label")!.Get<Text>();
        buttons.Add(button.Hidden());
        return button;
    }

    /// <summary>
    /// Counts from 0 while name and label count from 1: level 0 is named "1", and its click
    /// subtracts 1 again. Any name that is not a number would make the parsing throw.
    /// </summary>
    static LevelButton Pip(int level)
    {
        var pip = Kit.Panel($"{level + 1}", Look.Disc, Hue.Grey).Sized(PipSize, PipSize);
        // Reaches 6 beyond the disc on each side, so 62 across for a disc of 50, and shows as a
        // rim around it.
        var told = Kit.Panel("bar", Look.Chosen, radius: 30).Fill(-6, -6, -6, -6).Hidden();
        pip.With(told, Kit.Text("Number", $"{level + 1}", Theme.Number.At(28)).Fill());
        // Each shows its own level; the number is its name.
        pip.OnClick(pip, static p => p.GetInParents<InfoViewEnclosure>()?.ShowStat(int.Parse(p.Name) - 1));
        return pip.Add<LevelButton>(b => (b.bar, b.ring) = (told, pip.Get<Panel>()));
    }
}
