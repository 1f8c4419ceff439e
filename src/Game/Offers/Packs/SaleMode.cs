/*
 * Tells the kinds of sale apart; None is the default, 0.
 */
namespace Trovano;

public enum SaleMode
{
    None, Discount, AdditionalCoins, AdditionalEnergys, AdditionalBonus, LimitedLowPrice, LimitActivities, VipGift, AiOffer, Unknown,
}
