/*
 * Fills the table of starting values from which the upgrade containers make their own copies.
 * OnCreate empties the table and the global upgrades before it calls this, so the values are read
 * afresh each time. Each group of keys shares an operation, which decides how later modifiers
 * combine, and a starting number. A key missing here has no default: its modifiers are ignored,
 * and Global returns the caller's usual value.
 */
using static Trovano.UpgradeKeys;
using static Trovano.UpgradeOperations;

namespace Trovano;

public sealed partial class UpgradeManager
{
    /// <summary>
    /// Register keeps the first entry of a key, so a key listed again further down would keep its
    /// earlier operation and value.
    /// </summary>
    void RegisterDefaults()
    {
        Register(add, 0,
            spawnChance, rideLength, rareSkinChance, smashStrength, special, specialCoins, lassooExtraSizeModifier,
            jumpHigherAndFasterModifier, landingBoostLengthModifier, spawnGeographyChange, moveToLassoo, runSpeedModifier,
            vaulterMidJumpLassoModifier, additionalRareSkins, reduceAIAttackRadius, slowerBurnTime, waterIncreaseRideLength,
            iceHandlingScaleModifier, babyGlobalSlowerEnergyDrain, slowerEnergyDrain, babyGlobalSlowerEnergyDrainOlympus,
            babyGlobalSlowerEnergyDrainInsect, babyGlobalSlowerEnergyDrainGreatWall, cannisterCooldownMultiplier,
            coralSmashStrength, babyGlobalOxygenRateMultiplier, oxygenLandingBonus, specialExtra, lassoCoinMultiplier, lassoSlowerEnergyDrain);
        // Factors whose bonuses add up instead of compounding: two modifiers of 0.1 give 1.2, not
        // 1.21.
        Register(add, 1,
            babyLassoStartSizeMultiplier, babyLassoStrengthMultiplier, babyRideLengthMultiplier, babyRideSpeedMultiplier,
            babyJumpSpeedMultiplier, babyJumpHeightMultiplier, babyCrateValueMultiplier, babyMissionValueMultiplier,
            babyRareSkinChanceMultiplier, babyBreedChanceMultiplier, babyPredatorEfficiencyMultiplier, babyBurnTimeMultiplier,
            babyIceHandlingScaleMultiplier, babyGlobalLassoStartSizeMultiplier, babyGlobalLassoStrengthMultiplier,
            babyGlobalRideLengthMultiplier, babyGlobalCrateValueMultiplier, babyGlobalMissionValueMultiplier,
            babyGlobalRareSkinChanceMultiplier, babyGlobalBreedChanceMultiplier, babyGlobalBurnTimeMultiplier, babyGlobalIceHandlingScaleMultiplier);
        // Modifiers are written as positive numbers and lower the factor: 0.1 and then 0.2 leave
        // 0.7.
        Register(subtract, 1,
            babyRideSlowdownMultiplier, babyCaptureLengthMultiplier, babyBreedCaptureLengthMultiplier, babySwoopPeriodMultiplier,
            babyWaterSpeedMultiplier, babyBuckSizeMultiplier, babyGlobalCaptureLengthMultiplier, babyGlobalBreedCaptureLengthMultiplier,
            babyKelpSpeedMultiplier, babyMissionCDMultiplier, babyOpenBusinessCDMultiplier);
        Register(multiply, 1, oxygenRateMultiplier);
        // With equals the latest modifier replaces the value: 1 and then 3 gives 3, and removing
        // either one brings back 0.
        Register(equals, 0,
            landingOnDoesntHarmLassoo, allowCannibalism, canEatEverything, shockwaveOnBuck, stopperChargeEnergyThresholdModifier,
            vaulterLargerSmashArea, resistFireWhenAngry, iceImmune, iceSmashStrengthBonus, direction, durricane, noNarrow);
        Register(equals, 1,
            buckLengthMultiplier, crateValueMultiplier, ticketValueMultiplier, zoomSpeedMultiplier, waterSpeedMultiplier,
            stopperEnergyDeclineRateMultiplier, vaultFallMultiplier, webSlowdownScaleModifier, kelpSpeedMultiplier);

        // If the device has a stored value for one of these, that replaces the usual one.
        Register(equals, OstrixPrefs.GetFloat("lassoSize", 1.2f), lassoSize);
        // The stored number becomes the default itself, so removing an upgrade returns to it and
        // not to 5.
        Register(equals, OstrixPrefs.GetInt("lassoStrength", 5), lassoStrength);
        Register(equals, OstrixPrefs.GetInt("animalAffinityRunLengthModifier", 1), animalAffinityRunLengthModifier);
        Register(equals, OstrixPrefs.GetInt("bounceCount", 0), bounceCount);
        Register(equals, OstrixPrefs.GetFloat("jumpHeight", 10), jumpHeight);
        Register(equals, OstrixPrefs.GetFloat("animalImmunityLength", 0.5f), animalImmunityLength);
    }
}
