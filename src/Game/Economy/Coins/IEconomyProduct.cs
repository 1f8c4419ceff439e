namespace Trovano;

/// <summary>Something that the store sells once and for good.</summary>
public interface IEconomyProduct
{
    bool IsPurchased { get; }
    EconomyProductId ProductId { get; }
    void Purchase();
    bool DoesCorrespondToStoreProductId(string? storeProductId);
}
