namespace Trovano;

/// <summary>A lasso, and what the player has of it.</summary>
public sealed class LassoData
{
    readonly LassoRow row;

    internal LassoData(LassoRow row)
    {
        this.row = row;
        coinExchangeTimesDatas = row.CoinExchangeTimesDatas ?? [];
        lassoLocalData = new(row.Id, coinExchangeTimesDatas);
        if (row.IsUnlock) lassoLocalData.isUnlock.Value = true;
        lassoSkillDatas = [.. (row.LassoSkillDatas ?? []).Select(
            static skill => new LassoSkillData(Array.Find(LassoSkillRow.All, kind => kind.SkillID == skill.SkillID)!, skill))];
        lassoSkillDatas.Sort(static (a, b) => a.CompareTo(b));
    }

    public readonly LassoLocalData lassoLocalData;
    public readonly IReadOnlyList<LassoCoinExchangeTimesData> coinExchangeTimesDatas;
    public readonly List<LassoSkillData> lassoSkillDatas;

    public string id => row.Id;
    public bool isOpen => row.IsOpen;
    public int rarity => row.Rarity;
    public string Name => Texts.Get(row.LassoName);
    public Colour lassoColor => Colour.Hex(row.LassoColor);
    public string purchaseId => row.PurchaseId;

    /// <summary>The product that sells the same lasso at a lower price during a sale.</summary>
    public string salePurchaseId => row.SalePurchaseId;

    public bool IsOnSale => salePurchaseId != "" && !IsUnlockLasso() && SpecialOfferManager.Instance.offerPacks.Sells(salePurchaseId);

    /// <summary>How much cheaper the lasso is in the sale, in percent.</summary>
    public int SalePercent =>
        PaymentManager.Instance.GetProductData(purchaseId) is { price: > 0 } usual && PaymentManager.Instance.GetProductData(salePurchaseId) is { } sale
            ? (int)MathF.Round(100 * (1 - sale.price / usual.price))
            : 0;
    public int videoExchangeTimes => row.VideoExchangeTimes;

    /// <summary>True for the lasso that the guide to the wardrobe gives away.</summary>
    public bool isFreeGet => row.IsFreeGet;

    /// <summary>After how many tries the player gets to keep the lasso; 0 for never.</summary>
    public int freeGetTryTimes => row.FreeGetTryTimes;

    /// <summary>Tries for coins. Nobody is offered more at once than he needs until the lasso is his.</summary>
    internal IEnumerable<LassoCoinExchangeTimesData> TriesForCoins => coinExchangeTimesDatas.Where((offer, place) =>
        place == 0 || freeGetTryTimes == 0 || offer.tryTimes <= freeGetTryTimes - lassoLocalData.ownedTimes.Value);

    public string lassoModelPath => "Ostrix/Prefabs/Lasso/" + id;
    public string lassoRangeModelPath => $"Ostrix/Prefabs/Lasso/LandingRange/LandingRange{char.ToUpperInvariant(id[0])}{id[1..]}";

    public bool IsUnlockLasso() => lassoLocalData.isUnlock.Value;
    public int TriesLeft => Math.Max(0, lassoLocalData.ownedTimes.Value - lassoLocalData.playedTimes.Value);
    public bool IsHasTryTimes() => TriesLeft > 0;

    /// <summary>True if the player has used it often enough to keep it, but has not been given it yet.</summary>
    public bool IsEarned => !IsUnlockLasso() && freeGetTryTimes > 0 && lassoLocalData.playedTimes.Value >= freeGetTryTimes;

    public bool IsEquipped() => LassoManager.Instance.curLassoId.Value == id;

    /// <summary>How many seconds the player has to wait after this many exchanges of one kind today.</summary>
    public int GetExchangeTimesCD(int index) => row.ExchangeTimesCD?.ElementAtOrDefault(index) ?? 0;

    public LassoSkillData? GetAreaSkill() => lassoSkillDatas.Find(static skill => skill.area != Area.None);
    public string GetLasssSkillsDec() => string.Join('\n', lassoSkillDatas.Select(static skill => skill.Text));

    /// <summary>The player's own lassos come first, then the more common ones, then the older ones.</summary>
    public int CompareTo(LassoData other) =>
        (IsUnlockLasso() ? 0 : 1, rarity, row.Number).CompareTo((other.IsUnlockLasso() ? 0 : 1, other.rarity, other.row.Number));
}
