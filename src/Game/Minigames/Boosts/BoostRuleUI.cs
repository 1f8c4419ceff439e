using static Engine.Anchor;

namespace Trovano;

/// <summary>How boosts work, in three sentences.</summary>
sealed class BoostRuleUI : WindowScreen
{
    const float RowHeight = 124, Gap = 14;

    [Template("Ostrix/Prefabs/UI/BoostEvent/BoostRuleUI")]
    static GameObject Build() => Panel<BoostRuleUI>("rules", Hue.Orange, 620, 540, static _ =>
    [
        Kit.Column("Rules", Gap).Fill(32, 80, 32, 36).With(Rule("rocket", "boostRuleOne"), Rule("coin", "boostRuleMore"), Rule("zebra", "boostRuleNone")),
    ]);

    static GameObject Rule(string icon, string term) => Kit.Panel(term, Look.Card, radius: 24).Sized(0, RowHeight).With(
        Kit.Icon("Icon", icon, 80).At(Left, 20, 0),
        Kit.Text("Words", "", Theme.Head.At(26), Left, wraps: true).BestFit().Term(term).Fill(122, 10, 22, 10));
}
