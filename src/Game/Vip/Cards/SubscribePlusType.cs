/*
 * Names the kinds of membership effect; the ends of reward text ids must match them.
 */
namespace Trovano;

public enum SubscribePlusType
{
    TimeLeftOnCruise, UpgradeEnclosureCost, UpgradeMapCost, TicketCostOnCruise, RareAnimalRadio, CatureAnimalTime,
    AddBreedingItem, ReviveEveryGame, CoinPackage, NoWaitRefreshMission, TicketCostRadio, Lasso,
}
