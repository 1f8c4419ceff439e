namespace Trovano;

/// <summary>How a request to the SDK ended, with the numbers that it sends.</summary>
public static class OstrixDravConstants
{
    public enum PayEvent { PayFail = 0, PaySuccess = 1, PayCancel = 2, PayCustomCode = 205, PayAlreadyOwn = 208 }

    public enum AccountEvent { Fail = 0, Success = 1, Cancel = 2, Fail_Plugin = 3, Fail_NetWork = 4, NeedRealName = 5 }

    public enum ActivityEvent { Fail = 0, Success = 1 }
}
