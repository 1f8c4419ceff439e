namespace Trovano;

/// <summary>What the edition for China hears from outside.</summary>
[Option("China")]
static class ChinaFromOutside
{
    /// <summary>Without it nobody is let in, and who plays is told so.</summary>
    public static bool Network
    {
        get => PublisherLink.Publisher.Rules.Network;
        set => PublisherLink.Publisher.Rules.Network = Application.NetworkReachable = value;
    }

    /// <summary>As if the store's game centre had started the game.</summary>
    public static void ComeFromGameCentre() => OstrixPackage.SaveNativeValue("gameCenter", "true");
}
