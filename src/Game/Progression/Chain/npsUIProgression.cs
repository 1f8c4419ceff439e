using static Engine.Anchor;

namespace Trovano;

/// <summary>The list of all nodes of the progression chain, with the first at the bottom, what the next one requires, and the button that opens it.</summary>
public sealed class npsUIProgression : WindowScreen
{
    const float Height = 996, Foot = 250;

    DynamicRecyclingListView list = null!;
    GameObject needs = null!;
    public GameObject buildButton = null!;

    static npsManager Chain => npsManager.Instance;

    [Template("UI/npsUIProgression")]
    static GameObject Build() => Book<npsUIProgression>("map", Hue.Green, [Purse.Coins], static screen =>
    [
        Pages.Sheet("Chain", Pages.Spread(0, left: [0],
            Kit.Box("Way").Sized(0, Height - Foot).With(FadingScrollbar.AddTo(DynamicRecyclingListView.Build("Nodes")).Fill(14, 14, 14, 0).Is(out screen.list)),
            Kit.Box("Next").Sized(0, Foot).With(
                MapUpgradeRequirements.Build().Wide(Bottom, 132, 108, 24, 24).Is(out screen.needs),
                Kit.Button("Build", Hue.Green, "", "coin", style: Theme.Big).Spends().Main().At(Bottom, 0, 28, 330, 88)
                    .OnClick(screen, static _ => Chain.UnlockActiveNode())
                    .Set<Button>(b => b.ClickWhenOff.Add(screen.needs.Get<MapUpgradeRequirements>()!, static n => n.PointAtWhatIsLeft()))
                    .Is(out screen.buildButton)))
            .Fill()).Fill(28, 84, 28, 30),
    ], isWide: true);

    public override void Close() => UIController.Instance.npsHideProgression();

    public void Initialise()
    {
        // A guide that has led the player here is finished.
        if (TutorialController.Instance.tutorialTextBox.Live is { } guide) guide.HideTextBox(guide.currentKey);
        buildButton.On = needs.On = !Chain.IsAtLevelMax;
        if (!Chain.IsAtLevelMax)
        {
            buildButton.Costs(Chain.Price);
            buildButton.Get<Button>()!.Interactable = Chain.UnlockRequirementsMet(checkCost: false);
        }
        Run(FillList());
    }

    public void Cleanup() { }

    /// <summary>Waits a frame until the list knows its height, which decides how many rows it needs.</summary>
    Steps FillList()
    {
        yield return NextFrame;
        var row = ChainRow.Build().Get<ChainRow>()!;
        int last = Chain.nodes.Length - 1;
        list.SetVirtualPages([.. Enumerable.Range(0, Chain.nodes.Length).Select(place =>
        {
            var page = new DynamicRecyclingListView.VirtualPage { pageSize = ChainRow.Height, pagePrefab = row };
            page.SetData(last - place);
            return page;
        })]);
        list.SnapToPage(DynamicRecyclingListView.GetFocusedIndex(Chain.nodes[Math.Min(Chain.UnlockLevel, last)]));
    }
}
