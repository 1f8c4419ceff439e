/*
 * Works out what one family pays: the entrance fee plus what each built pen and each built park
 * adds. TicketRadio is a kept copy of the multiplier, 1 until UpdateTicketRadio first runs.
 * StartCruise refreshes it before it sets the ticket price, so a new cash cow or subscription
 * changes the pen values here only after that refresh.
 */
namespace Trovano;

// What a family pays for a visit.
public sealed partial class ZooManager
{
    const int EntranceFee = 10;

    /// <summary>All that visitors pay is multiplied by this. The cash cow and subscriptions raise it.</summary>
    public int TicketRadio { get; private set; } = 1;

    public void UpdateTicketRadio() => TicketRadio = GetTicketRadio();

    public int GetTicketRadio()
    {
        int cashCow = EconomyManager.Instance.cashCowPurchasedMultiplier.Value;
        var subscription = SubscribeManager.Instance;
        if (!subscription.IsSupportAddValueByType(SubscribePlusType.TicketCostRadio)) return cashCow;
        int added = subscription.GetSubscribeAddValueByType(SubscribePlusType.TicketCostRadio);
        // With a cash cow of 2 and a subscription value of 3, a replacing subscription gives 3 and
        // an adding one gives 5.
        return subscription.IsSubscribeAddType(SubscribePlusType.TicketCostRadio, SubscribeAddType.Replace) ? added : cashCow + added;
    }

    /// <summary>How much a pen adds to the price of a ticket.</summary>
    public int GetGenusValue(GenusName genus, bool ignoreCashCow)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genus) is { } species) return ValueOf(species, ignoreCashCow);
        Log.Error("Animal meta is null");
        return 0;
    }

    int ValueOf(AnimalMeta species, bool ignoreCashCow)
    {
        if (!species.enclosureBuilt.Value) return 0;
        int skins = Tamed(species);
        float learned = species.animalUpgrades.GetUpgrade(UpgradeKeys.ticketValueMultiplier)?.Value ?? 1;
        // Rounds up before multiplying: 3 skins at 5 with an upgrade of 1.1 make 16.5, so 17, and
        // 34 at a TicketRadio of 2, not 33.
        return (int)MathF.Ceiling(learned * (skins * species.incomePerSkin)) * (ignoreCashCow ? 1 : TicketRadio);
    }

    public int GetTotalTicketCost(bool ignoreCashCow)
    {
        int cost = EntranceFee * (ignoreCashCow ? 1 : TicketRadio);
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()) cost += ValueOf(species, ignoreCashCow);
        foreach (var area in Enum.GetValues<Area>())
            if (ParkManager.Instance.IsBuilt(area)) cost += ParkManager.Instance.GetTicketValue(area, ignoreCashCow);
        return cost;
    }
}
