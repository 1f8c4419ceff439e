using static Trovano.OstrixLocalization;

namespace Trovano;

/// <summary>The stores in which the game is published, by their codes. The code calls them channels.</summary>
public static class Channels
{
    static readonly string[] all =
    [
        CHANNEL_GOOGLE, CHANNEL_APP_STORE, CHANNEL_CMCC, CHANNEL_CT, CHANNEL_CU, CHANNEL_TXWX, CHANNEL_TXWXYXDT, CHANNEL_XIAOMI, CHANNEL_CMMM, CHANNEL_4399,
        CHANNEL_Ostrix, CHANNEL_OPPO, CHANNEL_TXYYB, CHANNEL_HW, CHANNEL_TXQQLLQ, CHANNEL_TXQQGJ, CHANNEL_VIVO, CHANNEL_BaiduLy, CHANNEL_DOUYIN,
        CHANNEL_Honor, CHANNEL_BlBl, CHANNEL_LENOVO,
    ];

    public static IReadOnlyList<string> All => all;

    /// <summary>Refuses an unknown name. Without this, a misspelt one would start the edition for China.</summary>
    public static string Require(string name) => all.Contains(name)
        ? name
        : throw new ArgumentException($"\"{name}\" is no channel{Nearest.Question(name, all)}");

    /// <summary>The folder of a channel's saved game. Each channel has its own zoo and language; those for China lie in folders below the player's.</summary>
    public static string FolderOf(string channel, string home) => channel == CHANNEL_GOOGLE ? home : Path.Combine(home, "channels", channel);
}
