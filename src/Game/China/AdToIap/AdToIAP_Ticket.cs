namespace Trovano;

/// <summary>Brings more visitors for a film. In China players can buy them when no film is available. They come when the gates open the next time.</summary>
public sealed class AdToIAP_Ticket() : AdToIAP_Singleton<AdToIAP_Ticket>(Product, OnlineVideoType.Unknown)
{
    internal const string Product = "iap_open_door";

    /// <summary>How many times the player has paid or watched a film for more visitors and not used it yet.</summary>
    readonly CloudCurrencyInt held = new("iDoublePassengers");

    public bool IsHasDouble => held.Value > 0;

    /// <summary>Any available film can be used, because there is no limit for this kind.</summary>
    public override AdToIAP_Type AdToIAP_GetType() =>
        !OstrixLocalization.IsChinaChannel() || AdManager.Instance.IsVideoAdReady() ? AdToIAP_Type.Ad : AdToIAP_Type.IAP;

    /// <summary>Saved at once, because the player may close the game before he opens the gates.</summary>
    public void OnVideoWatched()
    {
        held.Value++;
        Cloud.Provider.Storage.Save();
    }

    public bool OnIapCallBack()
    {
        held.Value++;
        Tell(ChinaAdToIapConstants.IAP_SUCCESS);
        return true;
    }

    /// <summary>Called when the visitors have come on board and have paid.</summary>
    public void useDoubleChance() => held.Value--;
}
