namespace Trovano;

/// <summary>Films that the player may watch for a gift, and the coins of the current run.</summary>
public sealed partial class AdManager : Singleton<AdManager>
{
    int eachRunMoney;

    public OnlineVideoData videoData { get; private set; } = new();
    public OnlineAdvertLogicData advertLogicData { get; private set; } = new();
    public OnlineVideoRewardData videoRewardData { get; private set; } = new();
    public AdVideoOnlineData adVideoOnlineData { get; private set; } = new();

    public override void OnCreate()
    {
        videoData = OnlineVideoData.Create();
        advertLogicData = OnlineAdvertLogicData.Create();
        videoRewardData = OnlineParameter.Record<OnlineVideoRewardData>(OnlineParameConstants.VIDEO_REWAED_DATA);
        adVideoOnlineData = AdVideoOnlineData.Create();
        onlineNativeAdData = OnlineNativeAdData.Create();
        CreateInterstitials();
    }

    /// <summary>The coins that the player has collected in this run.</summary>
    public int EachRunMoney
    {
        get => eachRunMoney;
        set
        {
            eachRunMoney = value;
            if (value > 0) UIControllerManager.Instance.UpdateCurrentGetCoinText(value);
        }
    }

    /// <summary>False where the publisher shows no films, and for players who have paid to see none.</summary>
    public static bool HasFilms => OnlineParameter.IsVideoEnabled() && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    /// <summary>While this is false no film is offered anywhere.</summary>
    public bool IsVideoAdReady() => HasFilms && videoData.videoDataList.Count > 0 && OstrixSDKManager.HasNetwork() && OstrixPackage.VideoIsReady();

    public bool IsVideoFunctionEnable(AdvertLogicType type) => adVideoOnlineData.IsEnable(type);
    public int GetReduceBreedingTime() => adVideoOnlineData.GetReduceBreedingTime();

    public bool IsCanAddMultiple(AdvertLogicType type) => videoRewardData.IsCanAddMultiples(type);
    public int GetAddMultiples(AdvertLogicType type) => videoRewardData.GetAddMultiples(type);
    public string GetColorText(AdvertLogicType type, string times) => $"<color={videoRewardData.GetTextColor(type)}>{times}</color>";

    /// <summary>By how much the next film's multiplier is raised above the usual one.</summary>
    internal int MoreTimes(AdvertLogicType type) => IsCanAddMultiple(type) ? GetAddMultiples(type) : 0;

    /// <summary>Counts a film that was offered and not watched. After several of them a film brings more once, and then the count begins anew.</summary>
    internal void CountUnwatched(AdvertLogicType type)
    {
        if (IsCanAddMultiple(type)) ClearNoPlayTime(type);
        else AddNoPlayTime(type);
    }

    public void AddNoPlayTime(AdvertLogicType type)
    {
        videoRewardData.AddNoPlayTime(type);
        Cloud.Provider.Storage.Save();
    }

    public void ClearNoPlayTime(AdvertLogicType type)
    {
        videoRewardData.ClearNoPlayTime(type);
        Cloud.Provider.Storage.Save();
    }
}
