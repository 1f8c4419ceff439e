/*
 * Turns the requirements of the next level into rows that can be pressed. RefreshRequirements
 * gathers them from guided progress if that is active, else from the active airship, and Show
 * writes them into the rows. Rows and needs share their index, which is how a press finds its
 * requirement. The state is a snapshot, taken when the list is enabled or refreshed.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The list of requirements for the next level. What is done has a tick.</summary>
public sealed class MapUpgradeRequirements : Component
{
    const int RowHeight = 54, Step = 52;

    static readonly Colour done = Colour.Hex("2f9e3a");

    /// <summary>
    /// Rows are reused and surplus ones hidden, so this can be longer than needs.
    /// </summary>
    readonly List<GameObject> rows = [];
    UpgradeRequirement[] needs = [];

    /// <summary>The height of all rows that are shown.</summary>
    public int Height { get; private set; }

    public static GameObject Build() => Kit.Box("Requirements").And<MapUpgradeRequirements>();

    /// <summary>
    /// The handler keeps only the place and looks up the requirement when pressed, so a reused row
    /// leads to its current one.
    /// </summary>
    GameObject Row(int place) =>
        Kit.TouchArea("Requirement" + place).Wide(Top, -place * Step, RowHeight, 0, 0).And<Shake>().And<ReadsInOrder>().OnClick(this, list => list.LeadTo(place)).With(
            Kit.Panel("Box", Look.Well).At(Left, 0, 0, 30, 30),
            Kit.Icon("Tick", "check", 30).Tinted(done).At(Left, 1, 2),
            Kit.Text("Text", "", Theme.Body.At(22), Left, wraps: true).Fill(42, 0, 34, 0).BestFit(),
            Kit.Icon("Go", "right", 30).Tinted(Theme.Ink).At(Right, 0, 0));

    public override void OnEnable() => RefreshRequirements();

    public void RefreshRequirements()
    {
        // If there is no next upgrade, the rows and Height stay as they were.
        if (npsManager.Instance.IsActive) npsRefreshRequirementsInternal();
        else if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } airship && airship.GetNextUpgrade() is { } next)
            Show([.. next.requirements.Where(need => !need.AsksForNothing(airship)).Select(need => (need, airship.CheckUpgradeRequirement(need)))]);
    }

    /// <summary>With guided progress the next step requires missions and levels of any pens.</summary>
    void npsRefreshRequirementsInternal()
    {
        var chain = npsManager.Instance;
        Show([
            (new(UpgradeRequirementType.MissionsCompleted, chain.CloudUnlockRequirementMissionTarget.Value, "", Area.None), chain.CheckRequirementsMissions()),
            (new(UpgradeRequirementType.TotalUpgradeCount, chain.CloudUnlockRequirementEnclosureTarget.Value, "", Area.None),
                chain.CheckRequirementsEnclosureUpgrades()),
        ]);
    }

    void Show((UpgradeRequirement Need, bool Met)[] asked)
    {
        while (rows.Count < asked.Length) rows.Add(Object.Add(Row(rows.Count)));
        needs = [.. asked.Select(static one => one.Need)];
        // Three requirements give 156. Rows are placed by Step, not by RowHeight, so neighbours
        // overlap by 2.
        Height = asked.Length * Step;
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i].On = i < asked.Length;
            if (!rows[i].On) continue;
            var text = rows[i].Find("Text")!.Get<Text>()!;
            text.Value = asked[i].Need.GenerateLocalisedDescription();
            text.Colour = asked[i].Met ? done : Theme.Ink;
            rows[i].Find("Tick")!.On = asked[i].Met;
            // The arrow and the press are for unmet requirements. PointAtWhatIsLeft relies on this
            // too: it takes an interactable row as unmet.
            rows[i].Find("Go")!.On = rows[i].Get<Button>()!.Interactable = !asked[i].Met;
        }
    }

    void LeadTo(int place)
    {
        AudioGlobal.UIClick();
        if (ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap is { } map) needs[place].LeadThere(map);
    }

    /// <summary>Shakes the requirements that aren't met, and says the first. Called when the player presses the disabled button that buys the level.</summary>
    public void PointAtWhatIsLeft()
    {
        AudioGlobal.UIClickDisabled();
        // Hidden rows are skipped first, because they keep the button state of their last use.
        var left = rows.Where(static row => row.On && row.Get<Button>() is { Interactable: true }).ToArray();
        foreach (var row in left) row.Get<Shake>()!.Begin();
        if (left is [var first, ..]) UIToast.ShowToast(first.Find("Text")!.Get<Text>()!.Value);
    }
}
