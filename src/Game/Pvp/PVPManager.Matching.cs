namespace Trovano;

// From the press on "Race" to the start.
public sealed partial class PVPManager
{
    const int MostRivals = 3;

    /// <summary>The number of the present matching. An answer to an older one is dropped, and so is one that comes after the start.</summary>
    int matching;

    /// <summary>Which rival rides on which lane, from the last matching.</summary>
    public List<PVPResponseGetRaceRivalsTrackListItemData> trackList = [];

    /// <summary>True if no rival was found. Such a race costs no ticket and cannot be won.</summary>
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
        // A player who goes on racing when a month ends needs the new season.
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
        // A ghost from another track would run through this one's trees.
        if (record?.sceneName == scene.name)
        {
            // The server sends the player's own old ride without an id, as he can't befriend himself. Instead of his name
            // it says that the ride is his own.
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

    /// <summary>Called when the player goes back to the lobby before the race has begun.</summary>
    internal void StopMatching()
    {
        matching++;
        // The lobby's button has counted down a ticket that was not spent.
        data.UpdatePlayTime(0, save: false);
    }

    void StartPVP()
    {
        // If a minor's hours of play are over, no race begins and none is paid for.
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
            // The airship was busy, so no race began and nothing is spent.
            UndressTheTrack();
            return;
        }
        // Saved before the race begins, or closing the game would bring the ticket back.
        if (!IsAlone) data.UpdatePlayTime(-1, save: true);
        DailyMissionManager.Instance.AddProgress(DailyMissionType.RunPVPGame, 1, false);
    }

    void PutOnTheHat()
    {
        if (HatManager.Instance.GetHatByName(data.StartingHat) is not { } hat) return;
        PlayerCustomizer.Instance.DestroyCurrentHat();
        PlayerCustomizer.Instance.ActivateHat(hat, allowRandom: true);
    }
}
