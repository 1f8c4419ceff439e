namespace Trovano;

public sealed class AdToIAP_Revive
{
    public static bool isChanceRevived => false;
    public static bool isLossRevived => false;

    public static bool HasReviveResidualCount() => false;
    public static void ShowIAPOfferBar(int cost, bool ownsReviveBird, GameObject reviveAdButton, GameObject reviveMoneyButton) { }
    public static void CheckPlayAdAfterRun(GameObject reviveOfferAdShowAfterText) { }
}
