namespace Trovano;

// How other players are shown. A name may begin with its language: "[fr]Zoé".
public static partial class OstrixGameUtils
{
    const int ShortestTag = 3;

    public static string GetPlayerName(string? name)
    {
        string shown = WithoutTag(name ?? "");
        int most = PVPManager.Instance.data.playerNameMaxSize;
        return shown.Length > most ? shown[..most] : shown;
    }

    static string WithoutTag(string name)
    {
        int end = name.IndexOf(']');
        return name.StartsWith('[') && end >= ShortestTag ? name[(end + 1)..] : name;
    }

    public static void SetPlayerName(Text? playerName, string? name)
    {
        if (playerName.Live is not { } text) return;
        text.Value = GetPlayerName(name);
        text.Object.On = text.Value.Length > 0;
    }
}
