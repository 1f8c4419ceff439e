using System.Text;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Sends requests to the game's server, and uploads and downloads files.</summary>
public static class NetworkConnection
{
    const int Unreadable = 1;

    static readonly PerGame<bool> debug = new(static () => false);

    /// <summary>If true, requests go to the test server.</summary>
    public static bool DEBUG_MODE { get => debug.Value; set => debug.Value = value; }

    /// <summary>Calls back exactly once. An unreadable answer counts as a reply with code 1.</summary>
    public static void StartRequest(RequestDataBase request, Action<ResponseDataBase>? callback)
    {
        string body = Json.Write(request);
        var headers = new Dictionary<string, string>
        {
            ["Content-Type"] = "text/plain; charset=utf-8",
            ["sign"] = NetworkUtils.GenerateMD5(NetworkConfig.MD5_PREFIX + body),
        };
        Web.Post(DEBUG_MODE ? NetworkConfig.API_URL_DEBUG : NetworkConfig.API_URL, body, answer =>
            callback?.Invoke(Json.Read<ResponseDataBase>(answer.Text) ?? new() { code = Unreadable, data = answer.Text }), headers);
    }

    /// <summary>Calls exactly one of the two callbacks.</summary>
    public static void StartRequest<T>(RequestDataBase request, Action<T>? onSuccess, Action<int, string>? onError) where T : class, new() =>
        StartRequest(request, reply =>
        {
            if (reply.IsSuccess && Convert<T>(reply) is { } data) onSuccess?.Invoke(data);
            else onError?.Invoke(reply.code, TroubleOf<T>(reply));
        });

    /// <summary>A field with an invalid value is left out, and the rest of the reply still counts.</summary>
    static T? Convert<T>(ResponseDataBase reply) where T : class, new() => reply.data is JsonObject ? Json.Fill<T>(reply.GetStrData()) : null;

    static string TroubleOf<T>(ResponseDataBase reply)
    {
        string text = reply.GetStrData();
        if (text.Length == 0) return $"Error code : {reply.code}";
        if (!reply.IsSuccess) return text;
        string trouble = $"Parse error for {typeof(T).Name} :\n{text}";
        Log.Warning($"NetAPI error : {Secrets.Mask(trouble)}");
        return trouble;
    }

    public static void UploadContent(string url, string content, Action<bool>? callback) =>
        Upload(url, Encoding.UTF8.GetBytes(content), callback);

    public static void UploadFile(string url, string path, Action<bool>? callback) =>
        Upload(url, path.Length > 0 ? Files.Read(path) : null, callback);

    static void Upload(string url, byte[]? bytes, Action<bool>? callback)
    {
        if (url.Length == 0 || bytes is not { Length: > 0 }) callback?.Invoke(false);
        else Web.Put(url, bytes, answer => callback?.Invoke(answer.Good), new Dictionary<string, string> { ["Content-Type"] = "application/octet-stream" });
    }

    /// <summary>Calls back with null if there is no such file.</summary>
    public static void DownloadFile(string url, Action<byte[]?>? callback)
    {
        if (url.Length == 0) callback?.Invoke(null);
        else Web.Get(url, answer => callback?.Invoke(answer.Good ? answer.Body : null));
    }
}
