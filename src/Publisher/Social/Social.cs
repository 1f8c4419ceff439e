using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Friends of the player on other networks. This computer knows none of them: a picture is kept where the player finds it, its
/// words go to the clipboard, and nothing is sent anywhere.
/// </summary>
public sealed class Social(LocalPublisher publisher)
{
    const int Failed = 0, Success = 1;
    const int AppNotInstalled = 1001, ThirdParty = 1003;

    /// <summary>Whether the app of that network is on this device.</summary>
    public static bool IsAppInstalled(int network) => false;

    public void Authorize(int network, Address to) => Answer(to, "event_authorize_result", Failed, network, AppNotInstalled);

    /// <summary>The answer comes when the player has seen where the picture is.</summary>
    public void Share(string request, Address to)
    {
        var content = Json.Object(request) ?? [];
        string picture = Text(content, "contentImage"), link = Text(content, "contentUrl");
        int networks = (int?)content["shareType"] ?? 0;
        string? kept = picture == "" ? "" : publisher.Settings.KeepPicture(picture);
        if (kept is null)
        {
            Answer(to, "event_share_result", Failed, networks, ThirdParty);
            return;
        }
        string words = $"{Text(content, "contentText")} {link}".Trim();
        publisher.Settings.Copy(words);
        publisher.Windows.Show(new ShareWindow(kept, words, () => Answer(to, "event_share_result", Success, networks)));
    }

    void Answer(Address to, string name, int status, int type, int error = 0) => publisher.Answers.Send(to, () => new JsonObject
    {
        ["event_name"] = name,
        ["event_data"] = new JsonObject
        {
            ["type"] = type, ["status"] = status, ["shareType"] = type,
            ["error"] = error == 0 ? null : new JsonObject { ["code"] = error, ["message"] = "" },
        },
    });

    static string Text(JsonObject content, string key) => content[key]?.ToString() ?? "";
}
