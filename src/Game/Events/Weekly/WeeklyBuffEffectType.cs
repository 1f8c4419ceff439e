/*
 * Names the bonuses by their buff_id, counting up from 10001: RareAnimalProbabilityMultiplier is
 * 10004.
 */
namespace Trovano;

public enum WeeklyBuffEffectType
{
    None = -1,
    PettingZooExpMultiplier = 10001,
    CollectGoldTimesMultiplier,
    OpenBusinessCDMultiplier,
    RareAnimalProbabilityMultiplier,
    SpecialEventItemsMultiplier,
}
