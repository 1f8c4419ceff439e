namespace Trovano;

/// <summary>Something that is bought once and for all.</summary>
public sealed record EconomyProductId(string Id)
{
    public static readonly EconomyProductId RemoveAllAds = new("remove_all_ads");
}
