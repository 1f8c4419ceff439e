/*
 * Fills the card from the ocean controller's distances: a headline, a bar with its numbers, and a
 * hint. With another kind of controller the card stays as it is.
 */
namespace Trovano;

/// <summary>The ocean map. Its card shows how many metres are left until the next pearl.</summary>
public sealed class ZooAirshipUpgradeMapOcean : ZooAirshipUpgradeMapFarther
{
    public Text nextPearl = null!, hint = null!;
    public Bar way = null!;

    /// <summary>
    /// The places are reversed for this, so the first level lies on the highest island.
    /// </summary>
    public override bool LeadsDown => true;

    protected override void ShowProgress(Area area)
    {
        if (Levels is not ZooAirshipUpgradeControllerOcean levels) return;
        // Progress beyond the target counts as the target: 620 of 500 shows as 500, a full bar.
        int target = levels.TargetDistance, done = Math.Min(levels.DistanceProgress, target);
        bool complete = levels.IsAreaAtMaxUpgrade(area);
        nextPearl.Value = Texts.Format(complete ? "oceanWorldAllUpgradesFound" : levels.CanImprove ? "oceanPearlWaits"
            : levels.RemainingDistance < 1 ? "oceanPearlNextDive" : "oceanNextPearl", $"{levels.RemainingDistance:N0}");
        // Whoever has everything needs no more pearls.
        way.Object.On = !complete;
        // Without the cast, 120 of 500 would give 0 instead of 0.24.
        way.Part = done / (float)target;
        way.Object.Find("Text")!.Get<Text>()!.Value = Texts.Format("oceanPearlWay", $"{done:N0}", $"{target:N0}");
        hint.Value = Texts.Get(complete ? "oceanPearlMax" : levels.IsUpgradePossible(area) ? "oceanPearlHint" : "oceanPearlNotPossible");
    }
}
