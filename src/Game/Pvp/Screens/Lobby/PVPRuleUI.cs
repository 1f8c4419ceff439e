using static Engine.Anchor;

namespace Trovano;

/// <summary>Races in five lines.</summary>
public sealed class PVPRuleUI : WindowScreen
{
    [Template("Ostrix/Prefabs/UI/PVP/PVPRuleUI")]
    static GameObject Build() => Panel<PVPRuleUI>("PvPRules", Hue.Blue, 640, 900, static _ =>
    [
        Kit.Column("Lines", 12).Fill(28, 70, 28, 36).With(Line("finish", 1), Line("people", 2), Line("rank", 3), Line("ticketRace", 4), Line("gift", 5)),
    ]);

    static GameObject Line(string icon, int number) => Kit.Panel($"Line{number}", Look.Card).Sized(0, 146).With(
        Kit.Icon("Icon", icon, 92).At(Left, 18), Kit.Text("Text", "", Theme.Body.At(25), Left, wraps: true).Term($"PvPRule{number}").Fill(126, 10, 18, 10).BestFit());
}

/// <summary>What is still missing before the first race: each with a tick, or the way to it.</summary>
public sealed class PVPRuleDescUI : WindowScreen
{
    GameObject lines = null!;

    [Template("Ostrix/Prefabs/UI/PVP/PVPRuleDescUI")]
    static GameObject Build() => Panel<PVPRuleDescUI>("PvPRuleDesc", Hue.Blue, 620, 560, static ui => [Kit.Column("Lines", 14).Fill(28, 72, 28, 36).Is(out ui.lines)]);

    public override void OnEnable() => lines.Refill(
    [
        Line("elephant", "PvPNeedsElephant", ZooManager.Instance.Tamed(GenusName.elephant) > 0),
        Line("paw", "PvPNeedsPet", EvolutionManager.Instance.CurrentAnimalId != ""),
        Line("people", "PvPNeedsNetwork", OstrixSDKManager.HasNetwork()),
    ]);

    static GameObject Line(string icon, string term, bool done) => Kit.Panel(term, Look.Card, done ? Hue.Grey : null).Sized(0, 136).With(
        Kit.Icon("Icon", icon, 96).At(Left, 18), Kit.Text("Text", "", Theme.Body.At(25), Left, wraps: true).Term(term).Fill(132, 8, 100, 8).BestFit(),
        done ? Kit.Tick(size: 66).At(Right, -18) : null);
}
