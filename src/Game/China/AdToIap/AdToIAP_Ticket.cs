namespace Trovano;

/// <summary>More visitors come for a film. In China they can be bought while there is none, and come when the gates open next.</summary>
public sealed class AdToIAP_Ticket() : AdToIAP_Singleton<AdToIAP_Ticket>(Product, OnlineVideoType.Unknown)
{
    internal const string Product = "iap_open_door";

    /// <summary>So many times they are paid for.</summary>
    readonly CloudCurrencyInt held = new("iDoublePassengers");

    public bool IsHasDouble => held.Value > 0;

    /// <summary>Any film brings them: none is kept apart for the gates.</summary>
    public override AdToIAP_Type AdToIAP_GetType() => !OstrixLocalization.IsChinaChannel() || AdManager.Instance.IsVideoAdReady() ? AdToIAP_Type.Ad : AdToIAP_Type.IAP;

    public bool OnIapCallBack()
    {
        held.Value++;
        Tell(ChinaAdToIapConstants.IAP_SUCCESS);
        return true;
    }

    /// <summary>They are on board, and have paid.</summary>
    public void useDoubleChance() => held.Value--;
}
