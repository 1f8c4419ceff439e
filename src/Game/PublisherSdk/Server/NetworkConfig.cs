using Publisher;

namespace Trovano;

/// <summary>The address of the game's server. Unless the publisher's rules name another one, the server is part of this program.</summary>
public static class NetworkConfig
{
    internal const string OwnHost = "server.trovano.example", OwnAddress = $"https://{OwnHost}/";

    static PublisherRules Rules => PublisherLink.Publisher.Rules;

    internal static string MD5_PREFIX => Rules.GameServerKey;
    public static string API_URL => Address(Rules.GameServer);
    public static string API_URL_DEBUG => Address(Rules.GameServerForTests);

    static string Address(string chosen) => chosen.Length > 0 ? chosen : OwnAddress;
}
