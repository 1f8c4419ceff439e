/*
 * Numbers the sources of hats, which steer the random draws, the order in the wardrobe and the
 * text on how to win one.
 */
namespace Trovano;

/// <summary>Where a hat comes from.</summary>
public enum HatCategory
{
    standard = 0,
    randomHatButton = 3,
    specialboss = 14,
    vip = 16,
    /// <summary>
    /// A member without a number takes the one before plus 1, so IAP is 17 and battlePass 19;
    /// inserting one shifts those that follow.
    /// </summary>
    IAP,
    Badge,
    battlePass,
    chinaOnly = 25,
    pimbo = 27,
    ocean,
    summer2022 = 31,
    dolphinDebut,
    trout,
    eventCategoryStart = 100,
    cny,
    christmas,
    childrenDay,
    anniversary,
    halloween,
    newYear,
    valentine,
    easter,
    PvP,
}
