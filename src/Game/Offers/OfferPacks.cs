/*
 * Reports no active offers and returns null for every product id.
 */
namespace Trovano;

public sealed class OfferPacks
{
    public bool IsActive() => false;
    public OfferPackInfo? GetOfferPackInfo(string productId, bool onlyActive) => null;
}
