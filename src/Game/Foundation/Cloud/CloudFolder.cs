/*
 * Plays the part of the cloud with files on the device, and reports back through CloudManager and
 * the storage, never within the call itself.
 */
namespace Trovano;

/// <summary>A cloud on this very device: files in a folder, answered on a later frame.</summary>
static class CloudFolder
{
    const int FramesToAnswer = 2;

    public static void SaveToCloud(string fileName, string value)
    {
        Files.Write(PathOf(fileName), value);
        Answer(() => Cloud.Provider.Storage.OnCloudSaveResult(true, 0, ""));
    }

    /// <summary>
    /// The file is read when the answer is due, so a save made in between is included. A null text
    /// becomes "" and still counts as success, which CloudManager takes as a cloud without a saved
    /// game.
    /// </summary>
    public static void LoadFromCloud(string fileName) =>
        Answer(() => CloudManager.Instance.LoadDataCallback(true, fileName, Files.ReadText(PathOf(fileName)) ?? ""));

    public static void DeleteFromCloud(string fileName) => Files.Delete(PathOf(fileName));

    static string PathOf(string fileName) => "cloud/" + fileName;

    static void Answer(Action answer)
    {
        int due = Time.Frame + FramesToAnswer;
        void Arrive()
        {
            if (Time.Frame < due) return;
            // Removed before answering, so that one question gets one answer.
            Loop.Arriving -= Arrive;
            answer();
        }
        Loop.Arriving += Arrive;
    }
}
