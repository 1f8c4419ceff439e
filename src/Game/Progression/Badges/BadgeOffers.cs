namespace Trovano;

/// <summary>What the badge shop offers today. Animals and hats change at midnight, or when the player asks for others.</summary>
public sealed class BadgeOffers(BadgeGoods[] goods, BadgeShopRules rules)
{
    const int AtOnce = 3, Ways = 3;

    /// <summary>As many ornaments as fit on the page. When one is bought the next takes its place.</summary>
    const int OrnamentsAtOnce = 6;

    /// <summary>How many times the player has used each way to get other goods today: first for animals, then for hats.</summary>
    readonly CloudDailyRecord freeRefreshUsage = new("BadgeDataController_freeRefreshUsage", new int[2 * Ways]);

    readonly CloudString offers = new("BadgeDataController_offers", PersistenceType.Latest);

    /// <summary>What a page offers. It is saved as "20650|crown,laurel|zebra5": the day, and the ids on each of two pages.</summary>
    public IReadOnlyList<BadgeGoods> Of(BadgeKind kind)
    {
        if (kind == BadgeKind.ornament)
            return [.. goods.Where(static row => row.Kind == BadgeKind.ornament && row.Exists && !row.Reward.IsLocked())
                .OrderBy(static row => row.Reward.IsOwn()).Take(OrnamentsAtOnce)];
        string[] parts = offers.Value.Split('|');
        if (parts.Length != 3 || parts[0] != Today)
        {
            Renew();
            parts = offers.Value.Split('|');
        }
        string[] offered = parts[kind == BadgeKind.animal ? 1 : 2].Split(',');
        return [.. offered.Select(id => Array.Find(goods, row => row.Id == id)).OfType<BadgeGoods>().Where(static row => row.Exists)];
    }

    /// <summary>Gives the player back the ways to get other goods that he has used today.</summary>
    public void ForgetRefreshes() => freeRefreshUsage.Reset();

    public void Renew()
    {
        offers.Value = $"{Today}|{Draw(BadgeKind.animal)}|{Draw(BadgeKind.hat)}";
        Cloud.Provider.Storage.Save();
    }

    static string Today => CloudDailyRecord.Today.ToString();

    IEnumerable<BadgeGoods> Lacking(BadgeKind kind) =>
        goods.Where(row => row.Kind == kind && row.Exists && !row.Reward.IsOwn() && !(kind == BadgeKind.animal && IsOfClosedSpecies(row)));

    string Draw(BadgeKind kind)
    {
        var lacking = Lacking(kind).ToList();
        World.Dice.Shuffle(lacking);
        return string.Join(',', lacking.Take(AtOnce).Select(static row => row.Id));
    }

    static bool IsOfClosedSpecies(BadgeGoods row) => AnimalManager.Instance.IsAnimalLocked(row.Goods, true);

    static int Slot(BadgeKind kind, BadgeRefresh way) => (kind == BadgeKind.animal ? 0 : Ways) + (int)way;

    int Allowed(BadgeRefresh way) => way switch { BadgeRefresh.Free => rules.Free, BadgeRefresh.Film => rules.Video, _ => rules.Coin };

    /// <summary>The cheapest way to get other goods that is left today. Null if the page stays the same until midnight.</summary>
    public BadgeRefresh? NextWay(BadgeKind kind)
    {
        if (kind == BadgeKind.ornament || !HasOthers(kind)) return null;
        foreach (var way in Enum.GetValues<BadgeRefresh>())
            if (freeRefreshUsage[Slot(kind, way)] < Allowed(way) && (way != BadgeRefresh.Film || AdManager.Instance.IsVideoAdReady())) return way;
        return null;
    }

    /// <summary>False if all that the player lacks is on the page already, so that he never pays for the same goods again.</summary>
    bool HasOthers(BadgeKind kind)
    {
        var shown = Of(kind);
        return Lacking(kind).Any(row => !shown.Contains(row));
    }

    public bool IsFree(BadgeKind kind) => NextWay(kind) == BadgeRefresh.Free;

    /// <summary>Puts other goods on a page. The caller has made sure that this is paid for.</summary>
    public void Refresh(BadgeKind kind, BadgeRefresh way)
    {
        freeRefreshUsage[Slot(kind, way)]++;
        string[] parts = offers.Value.Split('|');
        parts[kind == BadgeKind.animal ? 1 : 2] = Draw(kind);
        offers.Value = string.Join('|', parts);
        Cloud.Provider.Storage.Save();
    }
}

/// <summary>The ways to get other goods on a page, from the cheapest to the dearest.</summary>
public enum BadgeRefresh { Free, Film, Coins }
