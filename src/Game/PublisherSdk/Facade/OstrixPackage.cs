namespace Trovano;

/// <summary>
/// Everything the game asks of its publisher. Each question goes to the SDK at once; what takes time answers on a later frame.
/// </summary>
public static partial class OstrixPackage
{
    public enum InitStatus { None = 0, Wating = 1, Inited = 2 }

    /// <summary>How an advert or an account request ended.</summary>
    public enum ResultCode { Success = 0, Fail = 1, Cancel = 2 }

    static readonly PerGame<InitStatus> status = new(static () => InitStatus.None);

    /// <summary>Only adverts wait for it.</summary>
    public static InitStatus Status => status.Value;

    public static void InitSDK()
    {
        if (Status != InitStatus.None) return;
        status.Value = InitStatus.Wating;
        OstrixPackageImplement.InitSDK();
    }

    /// <summary>Starts the adverts. Whether any are to be had turns out later.</summary>
    public static void InitQorSDK() => OstrixPackageImplement.InitQorAdnStartGame(static () => status.Value = InitStatus.Inited);

    public static string GetPublishChannelCode() => OstrixDravUtils.GetPublishChannelCode();
}
