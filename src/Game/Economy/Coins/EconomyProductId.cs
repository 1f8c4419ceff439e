namespace Trovano;

/// <summary>The id of something that is bought once and for good.</summary>
public sealed record EconomyProductId(string Id)
{
    public static readonly EconomyProductId RemoveAllAds = new("remove_all_ads");
}
