namespace Trovano;

/// <summary>Everything that the game asks of its publisher. Calls go to the SDK at once; whatever takes time is answered in a later frame.</summary>
public static partial class OstrixPackage
{
    public enum InitStatus { None = 0, Wating = 1, Inited = 2 }

    /// <summary>How an advert or an account request ended.</summary>
    public enum ResultCode { Success = 0, Fail = 1, Cancel = 2 }

    static readonly PerGame<InitStatus> status = new(static () => InitStatus.None);

    /// <summary>Whether the adverts are ready. Nothing else waits for this.</summary>
    public static InitStatus Status => status.Value;

    public static void InitSDK()
    {
        if (Status != InitStatus.None) return;
        status.Value = InitStatus.Wating;
        OstrixPackageImplement.InitSDK();
    }

    /// <summary>Starts ad mediation. Whether there are any adverts is only known later.</summary>
    public static void InitQorSDK() => OstrixPackageImplement.InitQorAdnStartGame(static () => status.Value = InitStatus.Inited);

    public static string GetPublishChannelCode() => OstrixDravUtils.GetPublishChannelCode();
}
