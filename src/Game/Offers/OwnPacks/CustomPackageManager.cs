using Names = Trovano.ThinkingDataCustomPackageConstants;

namespace Trovano;

/// <summary>Packs that the player fills himself. They are cards on the shop's page of offers.</summary>
public sealed class CustomPackageManager : Singleton<CustomPackageManager>
{
    /// <summary>Sent when the player has filled places of a pack.</summary>
    public const string CHOSEN = "CustomPackageEvent_HIDE_CUSTOM_PACKAGE_SELECT_UI";

    const string Source = "CustomPackage";

    readonly GameWindow window = new("CustomPackage/CustomPackageSelectUI");
    readonly Dictionary<string, CustomPackageItemData> dict = [];
    readonly Dictionary<string, CloudString> paidFor = [];

    CustomPackageOnlineData onlineConfig = new();

    public override void OnCreate()
    {
        onlineConfig = OnlineParameter.Record<CustomPackageOnlineData>(OnlineParameConstants.CUSTOM_PACKAGE_DATA);
        lookedAt = double.NegativeInfinity;
    }

    public bool IsEnable() => !npsManager.Instance.IsActive && onlineConfig.IsEnable() && onlineConfig.items.Count > 0;
    public int GetRemindSeconds() => onlineConfig.GetRemindSeconds();

    /// <summary>The name of this sale.</summary>
    public string GetId() => onlineConfig.id;

    /// <summary>Packs that are sold out come last. Those that the player could not fill are left out.</summary>
    public IEnumerable<CustomPackageItemOnlineData> OnSale => IsEnable()
        ? onlineConfig.items.Where(pack => !IsAvailable(pack.productId) || CanBeFilled(pack)).OrderBy(pack => !IsAvailable(pack.productId)) : [];

    /// <summary>The store may add something to the product's id.</summary>
    public CustomPackageItemOnlineData? GetItemOnlineData(string productId) =>
        onlineConfig.items.FirstOrDefault(pack => productId.Contains(pack.productId, StringComparison.Ordinal));

    public CustomPackageItemData? GetItemData(string productId) => GetItemOnlineData(productId) is { } pack ? DataOf(pack) : null;

    CustomPackageItemData DataOf(CustomPackageItemOnlineData pack)
    {
        if (!dict.TryGetValue(pack.productId, out var data)) dict[pack.productId] = data = new(onlineConfig.id, pack.productId);
        return data;
    }

    public bool IsAvailable(string purchaseId) => GetItemOnlineData(purchaseId) is { } pack && DataOf(pack).times < pack.purchaseLimit;

    /// <summary>Leaves out what the player owns, and animals that have no place yet.</summary>
    public static bool IsSelectable(RewardInfo reward) =>
        !reward.IsOwn() && !reward.IsMaxLevel() && !(reward.Type == RewardType.Animal && AnimalManager.Instance.IsAnimalLocked(reward.GoodsId, true));

    static bool CanBeFilled(CustomPackageItemOnlineData pack) =>
        pack.availableRewards.TrueForAll(static slot => slot.Exists(static id => RewardManager.Instance.GetReward(id) is { } reward && IsSelectable(reward)));

    readonly HashSet<CustomPackageItemOnlineData> fillable = [];
    double lookedAt = double.NegativeInfinity;

    /// <summary>
    /// Whether a pack can still be bought. The zoo's screen asks for this all the time. Looking through all contents allocates
    /// memory, so it is done once a minute.
    /// </summary>
    public bool IsAnyAvailable
    {
        get
        {
            const int seconds = 60;
            if (!IsEnable()) return false;
            if (Time.Real >= lookedAt + seconds)
            {
                lookedAt = Time.Real;
                fillable.Clear();
                fillable.UnionWith(onlineConfig.items.Where(CanBeFilled));
            }
            foreach (var pack in fillable)
                if (DataOf(pack).times < pack.purchaseLimit) return true;
            return false;
        }
    }

    /// <summary>What the player has chosen and does not own; empty for a free place.</summary>
    public string Chosen(CustomPackageItemOnlineData pack, int slot) =>
        DataOf(pack).GetItem(slot) is { Length: > 0 } id && RewardManager.Instance.GetReward(id)?.IsOwn() == false ? id : "";

    public bool IsFilled(CustomPackageItemOnlineData pack) => Enumerable.Range(0, pack.slotCount).All(slot => Chosen(pack, slot) != "");

    public void Choose(CustomPackageItemOnlineData pack, int slot)
    {
        window.Open<CustomPackageSelectUI>()?.Show(pack, slot);
        Report.Event(Names.EVENT_CUSTOM_PACKAGE_EVENT, (Names.PK_MAIN_DISPLAY, 1));
    }

    CloudString PaidFor(string productId)
    {
        if (!paidFor.TryGetValue(productId, out var goods)) paidFor[productId] = goods = new("CustomPackage_paid_" + productId, PersistenceType.Latest);
        return goods;
    }

    /// <summary>
    /// Sends the player to the store. His choices are saved with the product, because the store may only answer when the
    /// sale is over and they are forgotten.
    /// </summary>
    public void Buy(CustomPackageItemOnlineData pack, ShopRefresh price)
    {
        PaidFor(pack.productId).Value = string.Join('|', [pack.fixedReward, .. Enumerable.Range(0, pack.slotCount).Select(slot => Chosen(pack, slot))]);
        Cloud.Provider.Storage.Save();
        price.Purchase();
    }

    string[] Paid(string purchaseId)
    {
        var (pack, written) = (GetItemOnlineData(purchaseId), PaidFor(GetItemOnlineData(purchaseId)?.productId ?? purchaseId));
        return written.Value != "" ? written.Value.Split('|') : pack is null ? [] : [pack.fixedReward, .. GetItemData(purchaseId)!.items];
    }

    /// <summary>What the player has put into the pack.</summary>
    internal IReadOnlyList<RewardInfo> GoodsOf(string purchaseId) => PackGoods.Named(Paid(purchaseId).Where(static id => id != ""));

    /// <summary>False only if the contents are not known.</summary>
    public bool OnPurchaseCallback(string purchaseId)
    {
        string[] goods = Paid(purchaseId);
        if (goods.Length == 0) return false;
        if (GetItemOnlineData(purchaseId) is not null)
        {
            var data = GetItemData(purchaseId)!;
            data.times++;
            data.items = [];
        }
        UIController.Instance.HideShop(UIController.eShopClosedReason.PURCHASE_PACK);
        RewardManager.Instance.HandleRewards(Source, PackGoods.Named(goods.Where(static id => id != "")), null);
        foreach (string id in goods.Skip(1)) Report.Event(Names.EVENT_CUSTOM_PACKAGE_EVENT, (purchaseId, id));
        return true;
    }
}
