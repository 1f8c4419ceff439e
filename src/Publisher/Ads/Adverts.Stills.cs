using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>A still advert inside a screen of the game. Its place is in pixels from the upper left corner of the window.</summary>
public sealed record Still(int X, int Y, int Width, int Height, int Number);

public sealed partial class Adverts
{
    readonly Dictionary<string, Still> stills = [];

    /// <summary>The still adverts that the player sees now.</summary>
    public IReadOnlyCollection<Still> Stills => stills.Values;

    public void LoadNative(string view) => publisher.Agenda.After(publisher.Rules.VideoLoadSeconds, () =>
    {
        bool found = publisher.Rules is { Videos: true, Network: true };
        var data = new JsonObject { ["type"] = NativeKind, ["indexId"] = view, ["code"] = (int)(found ? AdEvent.Loaded : AdEvent.LoadFailed) };
        if (!found) data["error"] = Error(NoAdvert);
        Send(Event, data);
    });

    public void ShowNative(string view, int x, int y, int width, int height)
    {
        stills[view] = new(x, y, width, height, programme.Value.Shown++);
        programme.Save();
    }

    public void HideNative(string view) => stills.Remove(view);
}
