namespace Trovano;

/// <summary>Puts every player into one group for good, and says what the groups try out.</summary>
public sealed class ABTestManager : Singleton<ABTestManager>
{
    public enum FunLabelType { UNKNOWN, IAP, INTERSTITIAL, MISSION }

    public bool IsSupportType(FunLabelType type) => false;
    public bool IsGroup(ABGroupID id) => false;
    public void SetABTestGroup() { }
}
