namespace Trovano;

// The end of a race: the places of all racers, and the picture of the start.
public sealed partial class PVPRecordController
{
    internal const string PICTURE_FILENAME = "pvp.jpg";
    const int PictureSize = 512, Quality = 75;

    /// <summary>All racers, the farthest first; empty during a race.</summary>
    public List<PVPRecordData> sortedResult { get; private set; } = [];

    /// <summary>The camera for the picture of the start. It shows all four racers from the side, and is only on for that picture.</summary>
    public Camera? pictureCamera;

    public PVPRecordData? GetRecord() => data;
    public List<PVPRecordData> GetSortedRecords() => sortedResult;

    /// <summary>From then on the race stays as it is: its ghost may be riding already.</summary>
    bool HasResult => sortedResult.Count > 0;

    /// <summary>A rider who fell before he had really begun is ranked as well: last, with his few metres.</summary>
    public PVPRecordData? StopRecord()
    {
        if (data is not { } record) return null;
        if (HasResult) return record;
        record.distance = GM.Instance.RunMetres;
        var ghosts = PVPManager.Instance.playback is { } playback ? playback.records.AsEnumerable().Reverse() : [];
        bool hasRidden = record.playerData.moveData.Count > 1;
        // Of two who got equally far, the rival is ahead.
        sortedResult = hasRidden
            ? [.. ghosts.Append(record).OrderByDescending(static each => each.distance)]
            : [.. ghosts.OrderByDescending(static each => each.distance), record];
        (record.rank, record.totalPlayers, record.bonusScore) = (sortedResult.IndexOf(record) + 1, sortedResult.Count, 0);
        var tickets = PVPManager.Instance.data;
        record.timesLeft = tickets.HasPass ? -1 : tickets.PlayTimesLeft;
        known.Clear();
        if (!hasRidden) return record;
        RecordThinning.Thin(record);
        if (PVPManager.DebugPlayWithLocalData)
            Files.Write(PVPManager.LocalRace(record.sceneName, record.trackIndex), PVPRecordUtils.MapJson(Json.Write(record), saveData: true));
        return record;
    }

    void TakePicture(Vector3 position)
    {
        if (pictureCamera.Live is not { } camera) return;
        camera.Object.On = true;
        camera.Position = new(position.X + 12, 4, position.Z + 12);
        camera.Object.LookAt(position + new Vector3(0, 0.5f, 0));
        if (AnimalCaptureController.GetSquareTexture(camera, PictureSize) is { } picture) Files.Write(PICTURE_FILENAME, () => picture.ToJpeg(Quality));
        camera.Object.On = false;
    }

    /// <summary>Null if nothing was drawn, or if the file is gone.</summary>
    public static Texture? GetPicture() => Files.Read(PICTURE_FILENAME) is { } file ? Texture.FromBytes(file) : null;
}
