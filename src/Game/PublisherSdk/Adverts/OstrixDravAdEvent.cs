namespace Trovano;

/// <summary>What happened to an advert, with the numbers that ad mediation uses.</summary>
public enum OstrixDravAdEvent
{
    AdError = -1,
    AdOpened = 1001,
    AdClosed = 1002,
    AdLoaded = 1003,
    AdLoadFail = 1004,
    AdOpenFail = 1005,
    AdOpening = 1006,
    AdReward = 2001,
    AdPayRevenue = 2002,
}
