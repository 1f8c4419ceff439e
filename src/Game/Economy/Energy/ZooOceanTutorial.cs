/*
 * Shows one line about the next pearl while the ocean's ship is the one last loaded. Build puts
 * the component on the root and the visible parts in a pill below it. OnUpdate compares the
 * ocean's upgrade state with what was last shown and writes the text only when it differs.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A sign over the play button of the ocean's ship: how far it still is to the next pearl.</summary>
public sealed class ZooOceanTutorial : Component
{
    public Text distanceToGo = null!;
    public GameObject pill = null!;

    (int Metres, bool Waits, bool Possible)? shown;

    /// <summary>
    /// The component sits on the root and hides only the pill, so OnUpdate goes on running and can
    /// show it again.
    /// </summary>
    public static GameObject Build()
    {
        var root = Kit.Box("Pearl").At(Top, 0, 46, 330, 40);
        var sign = root.Add<ZooOceanTutorial>();
        return root.With(Kit.Panel("Pill", Look.Glass).Fill().Hidden()
            .With(Kit.Text("Text", "", Theme.Number.At(23)).BestFit().Fill(12, 0, 12, 0).Is(out sign.distanceToGo)).Is(out sign.pill));
    }

    /// <summary>
    /// Forgetting the last state makes the next update write the text even if nothing has changed.
    /// </summary>
    public override void OnEnable() => shown = null;

    public override void OnUpdate()
    {
        bool isSea = ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN;
        pill.On = isSea;
        if (!isSea || ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerOcean>(ZooAirshipType.OCEAN) is not { } sea)
            return;
        var now = (Metres: sea.RemainingDistance, Waits: sea.CanImprove, Possible: sea.IsUpgradePossible(Area.ocean));
        if (shown == now) return;
        shown = now;
        // The order decides: with 0 metres left and a pearl waiting, the text is oceanPearlWaits,
        // not oceanPearlNextDive.
        distanceToGo.Value = Texts.Format(now switch
        {
            { Possible: false } => "oceanWorldAllUpgradesFound",
            { Waits: true } => "oceanPearlWaits",
            { Metres: 0 } => "oceanPearlNextDive",
            _ => "oceanZooTutorial2",
        }, $"{now.Metres:N0}");
    }
}
