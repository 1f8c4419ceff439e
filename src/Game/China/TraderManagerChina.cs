namespace Trovano;

/// <summary>Some gift packs of the edition for China make the trader's animals free.</summary>
public sealed class TraderManagerChina : Singleton<TraderManagerChina>
{
    /// <summary>Common animals have an id whose last digit is below this.</summary>
    const int Rare = 5;

    readonly CloudBool _openFreeGetRareAnimal = new("_openFreeGetRareAnimal", false, PersistenceType.Highest),
        _openFreeGetAllAnimal = new("_openFreeGetAllAnimal", false, PersistenceType.Highest);

    /// <summary>True if the trader's common animals are free. This never becomes false again.</summary>
    public bool OpenFreeGetRareAnimal { get => _openFreeGetRareAnimal.Value; set => Change(_openFreeGetRareAnimal, value); }
    public bool OpenFreeGetAllAnimal { get => _openFreeGetAllAnimal.Value; set => Change(_openFreeGetAllAnimal, value); }

    static void Change(CloudBool flag, bool value)
    {
        flag.Value = value;
        Cloud.Provider.Storage.Save();
    }

    public bool IsFreeBuyAnimalWithPurchaseId(string purchaseId) =>
        PaymentUtils.IsAnimal(purchaseId) && (OpenFreeGetAllAnimal || OpenFreeGetRareAnimal && IsNormalAnimal(purchaseId));

    /// <summary>Whether there is an animal that the player lacks, and that would be free only with the pack for these animals.</summary>
    public bool HasMoreToFree(bool onlyCommon) => TraderManager.Instance.Wares.Any(animal => !ZooManager.Instance.HasAnimal(animal)
        && TraderManager.ProductOf(animal) is var product && !IsFreeBuyAnimalWithPurchaseId(product) && (!onlyCommon || IsNormalAnimal(product)));

    static bool IsNormalAnimal(string purchaseId) =>
        purchaseId.Contains("iap_animal_", StringComparison.Ordinal) && (purchaseId[^1] is >= '0' and <= '9' and var last ? last - '0' : 0) < Rare;
}
