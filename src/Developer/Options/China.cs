namespace Trovano;

/// <summary>Events that reach the edition for China from outside.</summary>
[Option("China")]
static class ChinaFromOutside
{
    /// <summary>Whether there is a network. Without one nobody can sign in, and a player who is in the game is told so.</summary>
    public static bool Network
    {
        get => PublisherLink.Publisher.Rules.Network;
        set => PublisherLink.Publisher.Rules.Network = Application.NetworkReachable = value;
    }

    /// <summary>Makes the game believe that the store's game centre has started it.</summary>
    public static void ComeFromGameCentre() => OstrixPackage.SaveNativeValue("gameCenter", "true");
}
