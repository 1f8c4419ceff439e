namespace Publisher;

/// <summary>The kinds of adverts. The game reads these numbers.</summary>
public enum AdKind { Rewarded = 1, Interstitial = 2, AppOpen = 6 }

enum AdEvent
{
    Opened = 1001, Closed = 1002, Loaded = 1003, LoadFailed = 1004, OpenFailed = 1005,
    Rewarded = 2001, PaidRevenue = 2002,
}
