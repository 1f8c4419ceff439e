/*
 * Holds two windows: one passes five pairs of icon and text key to the shared rules window, the
 * other draws a list of what a first race needs.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The rules of races.</summary>
public sealed class PVPRuleUI : RulesWindow
{
    [Template("Ostrix/Prefabs/UI/PVP/PVPRuleUI")]
    static GameObject Build() => Rules<PVPRuleUI>("PvPRules", Hue.Blue, ("finish", "PvPRule1"),
        ("people", "PvPRule2"), ("rank", "PvPRule3"), ("ticketRace", "PvPRule4"), ("gift", "PvPRule5"));
}

/// <summary>What the player still lacks for his first race. What he has is ticked.</summary>
public sealed class PVPRuleDescUI : WindowScreen
{
    GameObject lines = null!;

    [Template("Ostrix/Prefabs/UI/PVP/PVPRuleDescUI")]
    static GameObject Build() =>
        Panel<PVPRuleDescUI>("PvPRuleDesc", Hue.Blue, 620, 560, static ui => [Kit.Column("Lines", 14).Fill(28, 72, 28, 36).Is(out ui.lines)]);

    /// <summary>
    /// The three conditions are read anew on each enabling and not watched in between, so a tick
    /// for something just gained appears when the window is enabled again.
    /// </summary>
    public override void OnEnable() => lines.Refill(
    [
        Line("elephant", "PvPNeedsElephant", ZooManager.Instance.Tamed(GenusName.elephant) > 0),
        Line("paw", "PvPNeedsPet", EvolutionManager.Instance.CurrentAnimalId != ""),
        Line("people", "PvPNeedsNetwork", OstrixSDKManager.HasNetwork()),
    ]);

    /// <summary>
    /// A met condition gets a grey card and a tick. The text keeps 100 free at the right, enough
    /// for the tick of 66 and its margin of 18.
    /// </summary>
    static GameObject Line(string icon, string term, bool done) => Kit.Panel(term, Look.Card, done ? Hue.Grey : null).AsRow(136).With(
        Kit.Icon("Icon", icon, 96).At(Left, 18), Kit.Text("Text", "", Theme.Body.At(25), Left, wraps: true).Term(term).Fill(132, 8, 100, 8).BestFit(),
        done ? Kit.Tick(size: 66).At(Right, -18) : null);
}
