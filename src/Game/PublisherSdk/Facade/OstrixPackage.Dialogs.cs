namespace Trovano;

public static partial class OstrixPackage
{
    /// <summary>The answer to a gift code.</summary>
    public sealed class ActivationCodeRewards
    {
        public enum ResponseCode { Success = 0, InvalidCode = 1, Used = 2, ActivityNotStart = 3, ActivityIsClose = 4, Reuse = 5 }

        public ResponseCode Code;

        /// <summary>Goods and their counts; only when the code was good.</summary>
        public Dictionary<string, string>? Rewards;
    }

    public static void ShowAlert(string title, string message, params string[]? btns) => ShowAlert(title, message, null, btns);

    /// <param name="callback">The number of the pressed button, from 0.</param>
    public static void ShowAlert(string title, string message, Action<int>? callback, params string[]? btns) =>
        OstrixPackageImplement.ShowAlert(title, message, callback, btns);

    /// <summary>Asks whether the player really wants to leave; true means yes.</summary>
    public static void Exit(Action<bool>? callback)
    {
        OstrixDravAccount.SetExitDelegate((how, _) => callback?.Invoke(how == OstrixDravConstants.AccountEvent.Success));
        OstrixDravUtils.exit();
    }

    public static void VerifyActivationCode(string code, Action<ActivationCodeRewards>? callback)
    {
        OstrixDravSDK.setActivityVerifyDelegate(answer =>
        {
            OstrixDravSDK.setActivityVerifyDelegate(null);
            callback?.Invoke(OstrixPackageImplement.RewardsOf(answer));
        });
        OstrixDravUtils.VerifyActivationCode(code);
    }
}
