/*
 * Collects the animals that a random gift can still bring, and draws from them. Two methods build
 * a fresh pool of ids, one for common and one for epic animals, and Draw narrows it to the number
 * asked for. HasAnimalById reads the same pools to tell whether a gift of any animal is used up,
 * so a change to the rules here changes that answer too.
 */
namespace Trovano;

// Which animals a random gift can still bring.
public sealed partial class ZooManager
{
    public List<string> GetRandomList()
    {
        var pool = new List<string>();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (species.area == Area.Tutorial || species.genusName.IsAnyOf(GenusName.epic, GenusName.vip, GenusName.evolution)) continue;
            if (!species.HasZooSlotVerified(true) || !WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(species.area)) continue;
            foreach (var variant in species.animalVariantsMeta)
                if (CanBeGiven(variant)) pool.Add(variant.id);
        }
        return pool;
    }

    /// <summary>
    /// HasAnimalById is also true for a skin that a subscription lends, so such a skin is left out
    /// although its saved number is 0.
    /// </summary>
    bool CanBeGiven(AnimalVariantMeta variant) =>
        variant is { onlySpawnsIfIAPPurchased: false, onlySpawnsIfPurchased: false, usedInAOTD: false }
        && !variant.id.Contains("Tutorial", StringComparison.Ordinal) && !variant.id.EndsWith("sp0", StringComparison.Ordinal)
        && !BossMissionManager.Instance.IsBossAnimal(variant) && !HasAnimalById(variant.id);

    public List<string> GetEpicRandomList()
    {
        var subscribed = SubscribeManager.Instance.epicAnimalController;
        var epics = AnimalManager.Instance.GetAnimalsMeta().FirstOrDefault(static s => s.genusName == GenusName.epic);
        return [.. (epics?.animalVariantsMeta ?? []).Select(static v => v.id)
            .Where(id => !HasAnimalById(id) && (id != "unicorn" || !subscribed.IsSubscribeAnimal(id))
                && (id is not (EconomyManager.Cat or EconomyManager.Dog) || EpicAnimalManager.Instance.IsEnable()))];
    }

    public List<string>? GetAvailableRandomAnimal(int count) => Draw(GetRandomList(), count);
    public List<string>? GetAvailableEpicRandomAnimal(int count) => Draw(GetEpicRandomList(), count);

    /// <summary>
    /// Animals that can move in at once come first, before those that would have to wait for their world or for
    /// the first skin of their species.
    /// </summary>
    static List<string>? Draw(List<string> pool, int count)
    {
        pool.RemoveAll(RewardManager.Instance.IsPromised);
        // Callers get null, not an empty list, when there is nothing to give; a small pool gives
        // fewer than count.
        if (count < 1 || pool.Count == 0) return null;
        World.Dice.Shuffle(pool);
        // False sorts before true and OrderBy is stable, so each group keeps its shuffled order.
        // With two unlocked ids and a count of 3, both come first, then one random locked id.
        return [.. pool.OrderBy(static id => AnimalManager.Instance.IsAnimalLocked(id, needBaseAnimal: true)).Take(count)];
    }
}
