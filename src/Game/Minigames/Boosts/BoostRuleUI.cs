/*
 * Fills the rules window with three pairs of a picture and a text key.
 */
namespace Trovano;

/// <summary>The rules of the boosts.</summary>
sealed class BoostRuleUI : RulesWindow
{
    [Template("Ostrix/Prefabs/UI/BoostEvent/BoostRuleUI")]
    static GameObject Build() => Rules<BoostRuleUI>("rules", Hue.Orange, ("rocket", "boostRuleOne"), ("coin", "boostRuleMore"), ("zebra", "boostRuleNone"));
}
