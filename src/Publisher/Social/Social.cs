using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Sharing with friends on social networks. This computer is connected to none of them: a picture is saved where the player finds it, its text
/// is copied to the clipboard, and nothing is sent anywhere.
/// </summary>
public sealed class Social(LocalPublisher publisher)
{
    const int Failed = 0, Success = 1;
    const int AppNotInstalled = 1001, ThirdParty = 1003;

    /// <summary>Whether the app of a network is installed here.</summary>
    public static bool IsAppInstalled(int network) => false;

    public void Authorize(int network, Address to) => Answer(to, "event_authorize_result", Failed, network, AppNotInstalled);

    /// <summary>Shares a picture or a text. The answer is sent when the player has closed the window that says where the picture is.</summary>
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
