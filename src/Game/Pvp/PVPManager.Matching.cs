namespace Trovano;

// From the touch on "Race" to the cannon.
public sealed partial class PVPManager
{
    const int MostRivals = 3;

    /// <summary>Which matching it is. What an older one had asked for is dropped, and so is all that comes after the start.</summary>
    int matching;

    /// <summary>Who rides on which lane, from the last matching.</summary>
    public List<PVPResponseGetRaceRivalsTrackListItemData> trackList = [];

    /// <summary>Nobody else was there: no ticket, no victory.</summary>
    public bool IsAlone { get; private set; }

    public void StartMatching()
    {
        if (!OstrixSDKManager.HasNetwork())
        {
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
            return;
        }
        data.InitPVPMatch();
        if (activeSceneData is not { } scene)
        {
            UIToast.ShowToast(Texts.Get("PvPNoTrack"));
            return;
        }
        // Whoever races on over the end of a month is in the next season.
        CatchUpWithTheServer();
        int asked = ++matching;
        trackList = [];
        playback?.ClearPlayback();
        ui.ShowMatchingUI();
        if (DebugPlayWithLocalData)
        {
            for (int lane = 0; lane < RivalBook.Lanes; lane++)
                if (lane != track) playback?.LoadPlaybackFromPath(LocalRace(scene.name, lane));
            OnMatching(playback?.GetRecordsCount() ?? 0);
        }
        else AskForRivals(asked, scene);
        Report.Event(PvPConstants.EVENT_ID, (PvPConstants.PVP_RUN, data.StartingArea));
    }

    void AskForRivals(int asked, PVPSceneData scene) =>
        net.GetRaceRivals(scene.name, track, reply =>
        {
            if (asked != matching) return;
            trackList = reply?.trackList ?? [];
            List<string> rivals = [.. (reply?.rivalList ?? []).Take(MostRivals)];
            OnMatching(rivals.Count);
            foreach (string url in rivals) net.DownloadRaceData(url, record => Load(asked, scene, url, record));
        });

    void Load(int asked, PVPSceneData scene, string url, PVPRecordData? record)
    {
        if (asked != matching) return;
        if (record is not null && record.sceneName != scene.name)
            Log.Warning($"PVPManager StartMatching : error sceneName match, {scene.name}, {record.sceneName}\n{url}");
        // A ghost of another track would run through its trees.
        if (record?.sceneName == scene.name)
        {
            // Nobody can befriend himself, so his own ghost comes without an id. Its name would only puzzle him.
            if (trackList.Find(rival => rival.track == record.trackIndex) is { gameUserId: "" }) record.playerName = Texts.Get("PvPOwnRide");
            playback?.LoadPlayback(record);
        }
        else
        {
            Log.Warning($"PVPManager StartMatching : error data download\n{url}");
            if (ui.MatchingUI is { } screen) screen.MatchingCount--;
        }
    }

    void OnMatching(int matchingCount)
    {
        if (ui.ShowMatchingUI() is not { } screen) return;
        screen.MatchingCount = matchingCount;
        screen.WaitForLoadingRecords(StartPVP);
    }

    /// <summary>Back to the lobby before anybody has set out.</summary>
    internal void StopMatching()
    {
        matching++;
        // Its button says that a ticket is gone.
        data.UpdatePlayTime(0, save: false);
    }

    void StartPVP()
    {
        // A child's last minute may be over: then no race begins, and none is paid for.
        if (GM.Instance.HasToReadFirst(StartPVP)) return;
        matching++;
        if (activeSceneData is null) return;
        IsAlone = (playback?.GetRecordsCount() ?? 0) == 0;
        DressTheTrack();
        PutOnTheHat();
        ui.HideAllUI(null);
        GM.Instance.StartGame();
        if (GM.Instance.gameState == GameState.Zoo)
        {
            // The airship is busy. Nobody has set out, and nothing is spent.
            UndressTheTrack();
            return;
        }
        // Written before the cannon fires, or closing the game would bring the ticket back.
        if (!IsAlone) data.UpdatePlayTime(-1, save: true);
        DailyMissionManager.Instance.AddProgress(DailyMissionType.RunPVPGame, 1, false);
    }

    /// <summary>His own stays on if he has none for races.</summary>
    void PutOnTheHat()
    {
        if (HatManager.Instance.GetHatByName(data.StartingHat) is not { } hat) return;
        PlayerCustomizer.Instance.DestroyCurrentHat();
        PlayerCustomizer.Instance.ActivateHat(hat, allowRandom: true);
    }
}
