/*
 * Takes the cloud's answers, reduces them to success or failure and passes them on to
 * OstrixPackage. A failed load of the saved game is also reported as an event, once for each game.
 */
using Names = Trovano.ThinkingDataCloudConstants;

namespace Trovano;

public static partial class OstrixPackageImplement
{
    const int LongestMessage = 120;

    static readonly PerGame<bool> s_cloudLoadFailReported = new(static () => false);

    static void CloudGetDelegate(int resultCode, string name, string value, OstrixDravError? error, string source)
    {
        // If the cloud is known to be empty, reading it has succeeded.
        bool success = resultCode == RESULT_CODE_SUCCESS || error?.code == OstrixDravError.ICloudErrorRecordNotFound;
        OstrixPackage.OnLoadCloudData(success, name, value);
        if (success || s_cloudLoadFailReported.Value || name != OstrixPackage.GameDataFile) return;
        // Nothing here sets this back, so repeated attempts add no further reports.
        s_cloudLoadFailReported.Value = true;
        Report.Event(Names.CLOUD_LOAD_FAILED,
            (Names.KEY_ERROR_CODE, error is null ? "null" : error.code), (Names.KEY_ERROR_MSG, Shorten(error?.message)));
    }

    /// <summary>
    /// A message of 120 characters stays whole, and one of 121 loses its last.
    /// </summary>
    static string Shorten(string? message) =>
        string.IsNullOrEmpty(message) ? "unknown" : message.Length > LongestMessage ? message[..LongestMessage] : message;

    /// <summary>
    /// Without an error object the code is 0 and the message empty, so only the first argument
    /// tells whether saving worked.
    /// </summary>
    static void CloudSaveDelegate(int resultCode, string name, OstrixDravError? error) =>
        OstrixPackage.OnSaveCloudData(resultCode == RESULT_CODE_SUCCESS, name, error?.code ?? 0, error?.message ?? "");
}
