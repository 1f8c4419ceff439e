namespace Trovano;

/// <summary>What the store sells once and for all.</summary>
public interface IEconomyProduct
{
    bool IsPurchased { get; }
    EconomyProductId ProductId { get; }
    void Purchase();
    bool DoesCorrespondToStoreProductId(string? storeProductId);
}
