namespace Trovano;

/// <summary>What a bar after a ride can propose.</summary>
public enum OfferBarType
{
    canUpgradeAnimal, refreshMission, moneyTillUpgrade, readyForNextCruise, timeTillCruise, newDistRecord, closeToRecord,
    missionsTillBoss, animalCaptured, hint, canUpgradeShip, doubleCoins, rateUs, expTillHat, custom, facebook, none,
}
