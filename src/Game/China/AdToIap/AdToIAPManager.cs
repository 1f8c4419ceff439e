namespace Trovano;

/// <summary>The things that players in China can buy when no films are available.</summary>
public sealed class AdToIAPManager : Singleton<AdToIAPManager>
{
    public override void OnCreate()
    {
        Object.Add<AdToIAP_DoubleCoins>();
        Object.Add<AdToIAP_Revive>();
        Object.Add<AdToIAP_RefreshMission>();
        Object.Add<AdToIAP_ReplaceMission>();
        Object.Add<AdToIAP_Ticket>();
    }
}
