/*
 * Represents an offer pack that reports itself inactive on every call.
 */
namespace Trovano;

public sealed class OfferPackInfo
{
    public bool IsActive() => false;
}
