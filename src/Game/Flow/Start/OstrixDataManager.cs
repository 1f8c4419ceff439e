namespace Trovano;

/// <summary>Remembers which parts of the guide are done, and a few values that features pass to each other.</summary>
public sealed class OstrixDataManager : Singleton<OstrixDataManager>
{
    readonly CloudBool mIsGuideOpenBusiness = new("IsGuideOpenBusiness", false, PersistenceType.Highest);
    readonly CloudBool mIsGuideZooUpdate = new("IsGuideZooUpdate", false, PersistenceType.Highest);
    string mEnterChristmasType = "";

    /// <summary>True while visitors wait at the gate.</summary>
    public bool mIsCanVisit;

    public bool mFirstOpenGatesVideoAd;

    /// <summary>Length of the last run, in metres.</summary>
    public int mScore;

    /// <summary>Through which button the player came to the festival, for the statistics. Only the first one counts.</summary>
    public string EnterChristmasType
    {
        get => mEnterChristmasType;
        set => mEnterChristmasType = mEnterChristmasType == "" ? value : mEnterChristmasType;
    }

    /// <summary>True until the player has been shown how to open the zoo to visitors.</summary>
    public bool IsGuideOpenBusiness() => !IsFinishGuideOpenBusiness();
    public bool IsFinishGuideOpenBusiness() => mIsGuideOpenBusiness.Value;

    public void FinishGuideOpenBusiness()
    {
        mIsGuideOpenBusiness.Value = true;
        Cloud.Provider.Storage.Save();
        mFirstOpenGatesVideoAd = true;
    }

    /// <summary>True until the player has been shown how to upgrade the airship.</summary>
    public bool IsGuideZooUpdate() => !mIsGuideZooUpdate.Value;

    public void FinishGuideZooUpdate()
    {
        mIsGuideZooUpdate.Value = true;
        Cloud.Provider.Storage.Save();
    }
}
