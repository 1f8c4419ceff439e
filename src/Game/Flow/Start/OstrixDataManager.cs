namespace Trovano;

/// <summary>Which steps of the guide are still due.</summary>
public sealed class OstrixDataManager : Singleton<OstrixDataManager>
{
    public bool mIsCanVisit, mFirstOpenGatesVideoAd;
    public int mScore;

    public bool IsGuideOpenBusiness() => false;
    public void FinishGuideOpenBusiness() { }
    public bool IsGuideZooUpdate() => false;
    public void FinishGuideZooUpdate() { }
}
