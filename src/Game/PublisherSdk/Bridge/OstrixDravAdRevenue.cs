namespace Trovano;

/// <summary>What one advert earned when it was shown.</summary>
public sealed class OstrixDravAdRevenue
{
    public const string Source_Applovin_MAX = "applovin", Source_AdMob = "admob";

    public string source = "";
    public double revenue;
    public string currency = "", networkName = "", unitId = "", placementd = "";
}
