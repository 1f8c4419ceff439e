namespace Trovano;

/// <summary>How boosts work.</summary>
sealed class BoostRuleUI : RulesWindow
{
    [Template("Ostrix/Prefabs/UI/BoostEvent/BoostRuleUI")]
    static GameObject Build() => Rules<BoostRuleUI>("rules", Hue.Orange, ("rocket", "boostRuleOne"), ("coin", "boostRuleMore"), ("zebra", "boostRuleNone"));
}
