/*
 * Sends cloud requests to OstrixDravPublish and sorts the answers by file name. A loaded
 * GameDataFile goes to CloudManager and any other file to AnimalCaptureCache;
 * OstrixPackageImplement calls the two methods that take the answers.
 */
namespace Trovano;

public static partial class OstrixPackage
{
    /// <summary>The name of the saved game in the cloud. Every other file there is a picture of an animal.</summary>
    public const string GameDataFile = "GameData.dat";

    public static void LoadFromCloud(string fileName) => OstrixDravPublish.loadToCloud(fileName);
    public static void SaveToCloud(string fileName, string value) => OstrixDravPublish.saveToCloud(fileName, value);
    public static void DeleteFromCloud(string fileName) => OstrixDravPublish.DeleteFromCloud(fileName);

    public static void OnLoadCloudData(bool result, string fileName, string value)
    {
        if (fileName == GameDataFile) CloudManager.Instance.LoadDataCallback(result, fileName, value);
        else AnimalCaptureCache.Instance.ICloudAsyncCallBack(result, fileName, value);
    }

    public static void OnSaveCloudData(bool result, string fileName, int errorCode, string errorMsg)
    {
        // Only the saved game has a listener for the result of saving.
        if (fileName == GameDataFile) Cloud.Provider.Storage.OnCloudSaveResult(result, errorCode, errorMsg);
    }
}
