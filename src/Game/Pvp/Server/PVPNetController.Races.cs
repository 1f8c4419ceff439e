using System.Text;

namespace Trovano;

// Rivals before a race, and its result after it.
public sealed partial class PVPNetController
{
    const string RaceFile = ".dat";

    /// <summary>Sent in place of a rank. The server may know rivals that have never arrived here.</summary>
    const int Alone = 0;

    /// <summary>The callback gets null if the server has no rivals.</summary>
    public void GetRaceRivals(string sceneName, int track, Action<PVPResponseGetRaceRivals?> callback) =>
        NetworkConnection.StartRequest<PVPResponseGetRaceRivals>(CreateRequestKV(ACTION_GET_RACE_RIVALS, "sceneName", sceneName, "selfIndex", track), reply =>
        {
            (reply.rivalList ??= []).RemoveAll(static url =>
            {
                bool isWrong = url is null || !url.EndsWith(RaceFile, StringComparison.Ordinal);
                if (isWrong) Log.Warning($"PVPNetController GetRaceRivals Response : Error URL {url}");
                return isWrong;
            });
            callback(reply);
        }, (_, trouble) =>
        {
            Log.Warning($"PVPNetController GetRaceRivals Error: {trouble}");
            callback(null);
        });

    /// <summary>The callback gets null if nothing came, or if it is no race.</summary>
    public void DownloadRaceData(string url, Action<PVPRecordData?> callback) => NetworkConnection.DownloadFile(url, file =>
    {
        var record = file is { Length: <= PVPRecordUtils.LongestFile } ? PVPRecordUtils.Read(Encoding.UTF8.GetString(file)) : null;
        if (record is null) Log.Warning($"PVPNetController DownloadRaceData Error :\n{url}");
        callback(record);
    });

    /// <summary>The callback gets two empty texts if there is nowhere to send the race.</summary>
    public void GetUploadUrl(Action<string, string> callback) => NetworkConnection.StartRequest<PVPResponseGetUploadUrl>(
        CreateRequest(ACTION_GET_UPLOAD_URL, null), reply => callback(reply.fileName, reply.uploadUrl), (_, _) => callback("", ""));

    public void GetRaceResult(int seasonId, PVPRecordData data, Action<bool> callback) => Run(CRGetRaceResult(seasonId, data, callback));

    /// <summary>
    /// Sends first the ride, then its result. If the ride does not arrive, the result still counts, but nobody will race against that ride.
    /// </summary>
    public Steps CRGetRaceResult(int seasonId, PVPRecordData data, Action<bool> callback)
    {
        const float withoutASeason = 0.3f;
        if (!PVPManager.Instance.IsSeasonRunning())
        {
            yield return RealSeconds(withoutASeason);
            callback(true);
            yield break;
        }
        (string File, string Url)? place = null;
        if (data.wasRevived) place = ("", "");
        else GetUploadUrl((file, url) => place = (file, url));
        while (place is null) yield return NextFrame;
        bool? arrived = null;
        if (place.Value.Url == "") arrived = false;
        else NetworkConnection.UploadContent(place.Value.Url, PVPRecordUtils.Write(data), done => arrived = done);
        while (arrived is null) yield return NextFrame;
        UploadRaceResult(seasonId, data, arrived.Value ? place.Value.File : "", callback);
    }

    public void UploadRaceResult(int seasonId, PVPRecordData data, string fileName, Action<bool> callback)
    {
        if (!PVPManager.Instance.IsSeasonRunning())
        {
            callback(true);
            return;
        }
        if (PVPManager.DebugPlayWithMoreScore && PVPManager.DebugServer) data.bonusScore += 100;
        var request = CreateRequestKV(ACTION_UPLOAD_RACE_RESULT, "raceDataFile", fileName,
            "seasonId", seasonId, "sceneName", data.sceneName, "trackIndex", data.trackIndex,
            "raceRank", data.totalPlayers == 1 ? Alone : data.rank, "distance", data.distance, "bonusScore", data.bonusScore);
        NetworkConnection.StartRequest<PVPResponseUploadRaceResult>(request, reply =>
        {
            (User.lastScore, User.currentScore, User.bestScore) = (User.currentScore, reply.curScore, reply.bestScore);
            callback(true);
        }, (_, _) => callback(false));
    }
}
