namespace Trovano;

/// <summary>What players in China can buy while there is no film to be had.</summary>
public sealed class AdToIAPManager : Singleton<AdToIAPManager>
{
    public override void OnCreate()
    {
        Object.Add<AdToIAP_DoubleCoins>();
        Object.Add<AdToIAP_Revive>();
        Object.Add<AdToIAP_ReplaceMission>();
        Object.Add<AdToIAP_Ticket>();
    }
}
