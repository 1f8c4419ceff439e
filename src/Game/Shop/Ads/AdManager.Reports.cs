namespace Trovano;

// What the developers are told about films.
public sealed partial class AdManager
{
    const int FirstFilms = 5, MostUpgrades = 2;

    void CountVideo()
    {
        var counts = CustomAnalyticUtils.Instance;
        counts.currentVideoAdCount++;
        Deeds.WatchedAFilm(countsForFestivals: WatchADMission);
        Report.Event(VideoConstants.EVENT_ID, (VideoConstants.FROM_ALL, "finish"));
        TellAdvertisers(counts.currentVideoAdCount, AfAnalyticConstants.VIEW_VIDEO_COUNT_MORE);
    }

    static void CountInterstitial()
    {
        var counts = CustomAnalyticUtils.Instance;
        counts.currentInterstitialAdCount++;
        Report.Event(VideoConstants.ADS_INTERSTITIAL, (VideoConstants.INTERS_STATUS, "display"));
        TellAdvertisers(counts.currentInterstitialAdCount, AfAnalyticConstants.VIEW_INTERSTITIAL_COUNT_MORE);
    }

    /// <summary>Reports each of the first films by its number, and after five of one kind that the player is a frequent viewer.</summary>
    static void TellAdvertisers(int ofThisKind, string manyOfThisKind)
    {
        int all = CustomAnalyticUtils.Instance.currentAdCount;
        Report.Advertisers(string.Format(
            all < AfAnalyticConstants.AD_MAX_COUNT ? AfAnalyticConstants.VIEW_AD_COUNT : AfAnalyticConstants.VIEW_AD_COUNT_MORE, all));
        if (ofThisKind >= AfAnalyticConstants.AD_MAX_COUNT) Report.Advertisers(manyOfThisKind);
    }

    /// <summary>Reports how early a new player watches his first five films.</summary>
    static void ReportFirst(string counter, string step)
    {
        int number = Preferences.GetInt(counter, 1);
        if (number > FirstFilms || ZooManager.Instance.GetGenusUpgradeLevel(GenusName.buffalo) == 0
            || ZooManager.Instance.GetTotalUpgradeCount(Area.Savannah) > MostUpgrades) return;
        Preferences.SetInt(counter, number + 1);
        Report.Step(step + number);
    }
}
