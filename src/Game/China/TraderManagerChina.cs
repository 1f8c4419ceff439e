namespace Trovano;

/// <summary>With some gift packs the trader gives his animals for nothing. Only the edition for China sells them.</summary>
public sealed class TraderManagerChina : Singleton<TraderManagerChina>
{
    /// <summary>The last figure of a common animal's id is below it.</summary>
    const int Rare = 5;

    readonly CloudBool _openFreeGetRareAnimal = new("_openFreeGetRareAnimal", false, PersistenceType.Highest), _openFreeGetAllAnimal = new("_openFreeGetAllAnimal", false, PersistenceType.Highest);

    /// <summary>The common ones. Once open, it stays so.</summary>
    public bool OpenFreeGetRareAnimal { get => _openFreeGetRareAnimal.Value; set => Change(_openFreeGetRareAnimal, value); }
    public bool OpenFreeGetAllAnimal { get => _openFreeGetAllAnimal.Value; set => Change(_openFreeGetAllAnimal, value); }

    static void Change(CloudBool flag, bool value)
    {
        flag.Value = value;
        Cloud.Provider.Storage.Save();
    }

    public bool IsFreeBuyAnimalWithPurchaseId(string purchaseId) =>
        PaymentUtils.IsAnimal(purchaseId) && (OpenFreeGetAllAnimal || OpenFreeGetRareAnimal && IsNormalAnimal(purchaseId));

    static bool IsNormalAnimal(string purchaseId) => purchaseId.Contains("iap_animal_", StringComparison.Ordinal) && (purchaseId[^1] is >= '0' and <= '9' and var last ? last - '0' : 0) < Rare;
}
