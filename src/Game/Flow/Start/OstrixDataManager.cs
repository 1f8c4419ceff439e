namespace Trovano;

/// <summary>Which steps of the guide are done, and a few things that the features of a running game tell each other.</summary>
public sealed class OstrixDataManager : Singleton<OstrixDataManager>
{
    readonly CloudBool mIsGuideOpenBusiness = new("IsGuideOpenBusiness", false, PersistenceType.Highest);
    readonly CloudBool mIsGuideZooUpdate = new("IsGuideZooUpdate", false, PersistenceType.Highest);
    string mEnterChristmasType = "";

    /// <summary>Visitors wait at the gate.</summary>
    public bool mIsCanVisit;

    public bool mFirstOpenGatesVideoAd;

    /// <summary>How far the last run went.</summary>
    public int mScore;

    /// <summary>By which way the player came to the festival. Only the first that is told counts.</summary>
    public string EnterChristmasType
    {
        get => mEnterChristmasType;
        set => mEnterChristmasType = mEnterChristmasType == "" ? value : mEnterChristmasType;
    }

    /// <summary>True while the player has still to be shown how the zoo opens.</summary>
    public bool IsGuideOpenBusiness() => !IsFinishGuideOpenBusiness();
    public bool IsFinishGuideOpenBusiness() => mIsGuideOpenBusiness.Value;

    public void FinishGuideOpenBusiness()
    {
        mIsGuideOpenBusiness.Value = true;
        Cloud.Provider.Storage.Save();
        mFirstOpenGatesVideoAd = true;
    }

    /// <summary>True while the player has still to be shown how the airship grows.</summary>
    public bool IsGuideZooUpdate() => !mIsGuideZooUpdate.Value;

    public void FinishGuideZooUpdate()
    {
        mIsGuideZooUpdate.Value = true;
        Cloud.Provider.Storage.Save();
    }
}
