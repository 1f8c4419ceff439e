/*
 * Keeps the saved zoo and hat values of a species, each created at its first read under a key that
 * starts with genusName, so a renamed species would read other keys.
 */
namespace Trovano;

public sealed partial class AnimalMeta
{
    CloudBool? zooSlotOwned, built;
    CloudInt? hatPoints, hatRewards;

    public CloudBool hasZooSlot => zooSlotOwned ??= new(genusName + "HasZooSlot", false, PersistenceType.Highest);
    public CloudInt hatExperience => hatPoints ??= new(genusName + "HatExperience", 0, PersistenceType.Highest);
    public CloudInt hatRewardCount => hatRewards ??= new(genusName + "hatRewardCount", 0, PersistenceType.Highest);
    public CloudBool enclosureBuilt => built ??= new(genusName + "EnclosureBuilt", false, PersistenceType.Highest);

    /// <summary>
    /// Initialise calls this, so the next read builds each value anew from the current genusName.
    /// </summary>
    void ForgetSavedValues()
    {
        zooSlotOwned = built = null;
        hatPoints = hatRewards = null;
    }

    /// <summary>Whether the zoo has a place for its pen. Once it has one it keeps it.</summary>
    public bool HasZooSlotVerified(bool ingoreAirship = false)
    {
        if (hasZooSlot.Value) return true;
        // A forced unlock grants the place even if ingoreAirship is true; that flag only skips the
        // HasBrought test.
        if (isForcedUnlocked || !ingoreAirship && Progress.HasBrought(genusName)) hasZooSlot.Value = true;
        return hasZooSlot.Value;
    }
}
