using static Engine.Anchor;

namespace Trovano;

/// <summary>The chain from its first node below to its last one on top, what the next one asks for, and the button that opens it.</summary>
public sealed class npsUIProgression : WindowScreen
{
    const float RowHeight = 118, Face = 84;

    GameObject rows = null!, missions = null!, pens = null!;
    public GameObject buildButton = null!;

    static npsManager Chain => npsManager.Instance;

    [Template("UI/npsUIProgression")]
    static GameObject Build() => Book<npsUIProgression>("map", Hue.Green, [Purse.Coins], static screen =>
    [
        Pages.Sheet("Chain", Kit.List("Nodes", 10).Fill(14, 14, 14, 200).Is(out screen.rows),
            Kit.Text("Missions", "", Theme.Head.At(26)).Wide(Bottom, 154, 36, 20, 20).Is(out screen.missions),
            Kit.Text("Pens", "", Theme.Head.At(26)).Wide(Bottom, 118, 36, 20, 20).Is(out screen.pens),
            Kit.Button("Build", Hue.Green, "", "coin", style: Theme.Big).Main().At(Bottom, 0, 8, 330, 88).OnClick(screen, static _ => Chain.UnlockActiveNode()).Is(out screen.buildButton)),
    ]);

    public override void Close() => UIController.Instance.npsHideProgression();

    public void Initialise()
    {
        // Whoever was led here has arrived.
        if (TutorialController.Instance.tutorialTextBox.Live is { } guide) guide.HideTextBox(guide.currentKey);
        rows.Find("Viewport/Content")!.Refill(Enumerable.Range(0, Chain.nodes.Length).Reverse().Select(Row));
        buildButton.On = missions.On = pens.On = !Chain.IsAtLevelMax;
        if (Chain.IsAtLevelMax) return;
        Tell(missions, "chainMissions", LevelSpawner.Instance.TotalMissionCount, Chain.CloudUnlockRequirementMissionTarget.Value);
        Tell(pens, "chainPens", ZooManager.Instance.GetTotalUpgradeCount(), Chain.CloudUnlockRequirementEnclosureTarget.Value);
        buildButton.GetInChildren<Text>(hidden: true)!.Value = $"{Chain.Price:N0}";
        buildButton.Get<Button>()!.Interactable = Chain.UnlockRequirementsMet(checkCost: false);
        Run(ScrollToTheNext());
    }

    public void Cleanup() { }

    static void Tell(GameObject line, string term, int done, int target)
    {
        var text = line.Get<Text>()!;
        text.Value = Texts.Format(term, Math.Min(done, target), Math.Max(target, 0));
        text.Colour = done >= target ? Hue.Green.Edge : Theme.Ink;
    }

    /// <summary>The list has its height once it was laid out.</summary>
    Steps ScrollToTheNext()
    {
        yield return NextFrame;
        int last = Chain.nodes.Length - 1;
        rows.Get<ScrollView>()!.VerticalPosition = last > 0 ? Math.Clamp(Chain.UnlockLevel / (float)last, 0, 1) : 0;
    }

    static GameObject Row(int index)
    {
        var node = Chain.nodes[index];
        bool open = index < Chain.UnlockLevel, next = index == Chain.UnlockLevel;
        var faces = Kit.Row("Faces", 6).At(Left, 16, 0, 3 * (Face + 6), Face);
        foreach (var genus in node.genusNames)
        {
            var face = Kit.Icon(genus.Name, "paw", Face);
            if (AnimalManager.Instance.GetAnimalMeta(genus)?.animalVariantsMeta is { } skins)
                AnimalFace.Show(face.Get<Image>()!, skins[node.nodeType == ProgressionNode.Skins ? Math.Min(1, skins.Count - 1) : 0], known: open || next);
            faces.Add(face);
        }
        return Kit.Panel("Node" + index, Look.Card, next ? Hue.Gold : open ? Hue.Green : null, 24).Sized(0, RowHeight).With(
            faces, Kit.Text("Title", Title(node), Theme.Head.At(26), Left, wraps: true).Fill(Math.Max(2, node.genusNames.Length) * (Face + 6) + 26, 10, 76, 10),
            open ? Kit.Tick("Open", 50).At(Right, -16) : Kit.Icon("State", next ? "hammer" : "lock", 46).At(Right, -18));
    }

    static string Title(ProgressionNode node) => node.nodeType switch
    {
        ProgressionNode.World => ZooAirshipUpgradeManager.Instance.GetAreaDesc(node.area),
        ProgressionNode.Species => Texts.Get($"Animal/{node.genusNames[0]}Name"),
        _ => Texts.Get("chainSkins"),
    };
}
