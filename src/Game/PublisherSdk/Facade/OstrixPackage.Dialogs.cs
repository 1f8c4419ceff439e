namespace Trovano;

public static partial class OstrixPackage
{
    /// <summary>The answer to a gift code.</summary>
    public sealed class ActivationCodeRewards
    {
        public enum ResponseCode { Success = 0, InvalidCode = 1, Used = 2, ActivityNotStart = 3, ActivityIsClose = 4, Reuse = 5 }

        public ResponseCode Code;

        /// <summary>The goods and their amounts; null unless the code was valid.</summary>
        public Dictionary<string, string>? Rewards;
    }

    public static void ShowAlert(string title, string message, params string[]? btns) => ShowAlert(title, message, null, btns);

    /// <param name="callback">Called with the number of the pressed button, counted from 0.</param>
    public static void ShowAlert(string title, string message, Action<int>? callback, params string[]? btns) =>
        OstrixPackageImplement.ShowAlert(title, message, callback, btns);

    /// <summary>Asks whether the player really wants to leave the game; the answer is true for yes.</summary>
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
