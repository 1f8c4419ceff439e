namespace Trovano;

public sealed class AdToIAP_Revive
{
    public static bool isChanceRevived => false;
    public static bool isLossRevived => false;

    public static bool HasReviveResidualCount() => false;

    /// <summary>Uses up a revive that was won or bought beforehand; false if there is none.</summary>
    public static bool TakeRevive() => false;

    public static void ShowIAPOfferBar(int cost, bool ownsReviveBird, GameObject reviveAdButton, GameObject reviveMoneyButton) { }
    public static void CheckPlayAdAfterRun(GameObject reviveOfferAdShowAfterText) { }
}
