/*
 * Carries the error of an SDK answer to the game's delegates. FromDictionary reads it from the
 * answer's error field, and CodeDescription gives an English text for the iCloud codes. A null
 * error only means that the field held no object, so success has to be judged by the result code.
 */
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>What went wrong with a cloud file or an account.</summary>
public sealed class OstrixDravError
{
    public const int ICloudErrorUnavailable = 1001, ICloudErrorServiceUnavailable = 1002, ICloudErrorOpenFailed = 1003,
        ICloudErrorSaveFailed = 1004, ICloudErrorRecordNotFound = 1005, ICloudErrorTimeout = 1006, ICloudErrorSyncPending = 1007,
        ICloudErrorUnknown = -1;

    public int code;
    public string message = "";

    /// <summary>None for anything but an object.</summary>
    public static OstrixDravError? FromDictionary(JsonNode? value) => value is JsonObject error
        ? new() { code = error.Whole("code"), message = error.Text("message") }
        : null;

    /// <summary>
    /// The code -1 has a text of its own, while the last case catches numbers that are not listed,
    /// such as 0.
    /// </summary>
    public string CodeDescription => code switch
    {
        ICloudErrorUnavailable => "iCloud is unavailable",
        ICloudErrorServiceUnavailable => "CloudKit service is unavailable",
        ICloudErrorOpenFailed => "Failed to open file",
        ICloudErrorSaveFailed => "Failed to save data",
        ICloudErrorRecordNotFound => "Record not found (server confirmed)",
        ICloudErrorTimeout => "Download timed out, retry may succeed",
        ICloudErrorSyncPending => "Sync pending — server unreachable, retry recommended",
        ICloudErrorUnknown => "Unknown error",
        _ => "Unknown error code",
    };
}
