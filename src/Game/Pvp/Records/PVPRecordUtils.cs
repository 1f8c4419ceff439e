using System.Globalization;
using System.IO.Compression;
using System.Text;

namespace Trovano;

/// <summary>The form in which races are sent: JSON with short names, packed, as one line of letters.</summary>
public static class PVPRecordUtils
{
    const int FLOAT_OFFSET = 1000;

    /// <summary>The longest packed race that is read, and the longest text in it. What others send may be anything.</summary>
    internal const int LongestFile = 512 << 10, LongestText = 8 << 20;

    static readonly string[] KEY = ["version", "sceneName", "playerName", "avatar", "skinInfo", "trackIndex", "distance", "playerData", "animalData", "rank",
        "totalPlayers", "bonusScore", "timesLeft", "animalId", "moveData", "animData", "actionTime", "state", "yVelocity", "jumpSpeed", "position", "direction",
        "speed", "param", "value", "isIdle", "isReadyToJump", "isRunning", "isJumping", "isGrappeling", "isLanded", "isCasting", "isDead", "runAnimScale",
        "warningDelayScale", "isSelfie", "isWarning", "isGoingWild", "isCrashed"];

    static readonly string[] VALUE = ["rv", "rsn", "rpn", "ra", "rsi", "rti", "rd", "rpd", "rad", "rr", "rtp", "rbs", "rtl", "dai", "dmd", "dad", "dat", "ds",
        "dyv", "djs", "dp", "dd", "das", "ap", "av", "aii", "airtj", "air", "aij", "aig", "ail", "aica", "aid", "aras", "awds", "ais", "aiw", "aigw", "aicr"];

    /// <summary>In thousandths. Halves are rounded to the even number.</summary>
    public static int FloatFixed(float value) => (int)MathF.Round(value * FLOAT_OFFSET, MidpointRounding.ToEven);
    public static float ToFloat(int value) => value / (float)FLOAT_OFFSET;
    public static Thousandths Vector3Fixed(Vector3 v) => new(FloatFixed(v.X), FloatFixed(v.Y), FloatFixed(v.Z));
    public static Vector3 ToVector3(Thousandths v) => new(ToFloat(v.x), ToFloat(v.y), ToFloat(v.z));

    /// <summary>The version as a number: 1.5.3 is 105, and 2.10.7 is 210. The last part does not count.</summary>
    public static int GetVersion(string? version = null)
    {
        string[] parts = (version ?? Application.Version).Split('.');
        int number = 0;
        for (int i = parts.Length - 2, weight = 1; i >= 0; i--, weight *= 100)
            if (int.TryParse(parts[i], NumberStyles.None, CultureInfo.InvariantCulture, out int part)) number += part * weight;
        return number;
    }

    /// <summary>Shortens the names in a race for saving, or makes them long again.</summary>
    public static string MapJson(string json, bool saveData)
    {
        var text = new StringBuilder(json);
        for (int i = KEY.Length - 1; i >= 0; i--)
            if (saveData) text.Replace($"\"{KEY[i]}\"", $"\"{VALUE[i]}\"");
            else text.Replace($"\"{VALUE[i]}\"", $"\"{KEY[i]}\"");
        return text.ToString();
    }

    public static string Write(PVPRecordData record) => EncodeData(MapJson(Json.Write(record), saveData: true));

    /// <summary>Null if this is no race, or one that nobody could have ridden.</summary>
    public static PVPRecordData? Read(string file) =>
        Json.Read<PVPRecordData>(MapJson(DecodeData(file), saveData: false)) is { } record && RecordChecks.IsRideable(record) ? record : null;

    public static string EncodeData(string text)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.SmallestSize)) gzip.Write(Encoding.UTF8.GetBytes(text));
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>Empty if this cannot be unpacked.</summary>
    public static string DecodeData(string file)
    {
        if (file.Length > LongestFile) return "";
        try
        {
            using var gzip = new GZipStream(new MemoryStream(Convert.FromBase64String(file)), CompressionMode.Decompress);
            using var text = new MemoryStream();
            byte[] part = new byte[1 << 16];
            for (int read; (read = gzip.Read(part)) > 0; text.Write(part, 0, read))
                if (text.Length > LongestText) throw new InvalidDataException("It is longer than any race");
            return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            Log.Warning($"A race cannot be unpacked: {error.Message}");
            return "";
        }
    }
}
