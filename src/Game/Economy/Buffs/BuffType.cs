/*
 * Lists the kinds of buff; saved buffs and reward ids spell out these names, so a renamed member
 * no longer matches them.
 */
namespace Trovano;

public enum BuffType
{
    None, LassoRange, AngryTime, TameTime, MoreGold, ClanDiscount, MissionCD, OceanCD, ZooopenCD, MissionMule, EventRareAnimal = 100,
}
