namespace Trovano;

/// <summary>
/// A new device hears from the cloud for the first time. When the game runs already, taking the old zoo over means to begin
/// anew, so it waits for a quiet moment, and asks who has a zoo here too.
/// </summary>
public sealed partial class CloudManager
{
    const string FirstLoadKey = "CloudManager_isFirstLoadCloudData";

    string cloudDataForGP = "";
    Routine? firstLoadRoutine;

    public bool IsFirstLoadCloudData
    {
        get => !OstrixLocalization.IsChinaChannel() && Preferences.GetInt(FirstLoadKey, 1) > 0;
        set
        {
            Preferences.SetInt(FirstLoadKey, value ? 1 : 0);
            Preferences.Save();
        }
    }

    static bool StartupSettled =>
        StartScreenManager.Existing is { status: StartStatus.COMPLETE } && GM.Instance.gameState != GameState.Transitioning;

    static bool ZooInteractable =>
        GM.Instance.gameState == GameState.Zoo && ZooAirshipManager.Instance.IsAtRest;

    void CheckIsFirstLoadCloudData(string data)
    {
        // Nothing is kept there yet: there is nothing to ask about.
        if (data == "")
        {
            ProcessCloudData(true, data);
            return;
        }
        Cloud.Provider.Storage.SaveCache(data);
        bool isFirst = IsFirstLoadCloudData;
        if (isFirst) IsFirstLoadCloudData = false;
        if (!isFirst || Scene.Active != "GameScene")
        {
            ProcessCloudData(true, data);
            return;
        }
        cloudDataForGP = data;
        firstLoadRoutine?.Stop();
        firstLoadRoutine = Run(TutorialController.Instance.IsComplete ? AskFirstLoadWhenInZoo() : RestoreFirstLoadWhenReady());
    }

    Steps RestoreFirstLoadWhenReady()
    {
        yield return Until(static () => StartupSettled && (GM.Instance.gameState == GameState.Game || ZooInteractable));
        FirstLoadCloudCallback(0);
    }

    Steps AskFirstLoadWhenInZoo()
    {
        yield return Until(static () => StartupSettled && ZooInteractable && !OstrixDialogUI.HasAnyDialog());
        OstrixDialogUI.ShowDialog("", Texts.Get("SecondLoad"), FirstLoadCloudCallback, Texts.Get("dialogYes"), Texts.Get("signInLater"));
    }

    /// <summary>
    /// After a "not now" the read stays open: nothing is uploaded over the old zoo in this session, and the next start takes it over.
    /// </summary>
    void FirstLoadCloudCallback(int btnIndex)
    {
        if (btnIndex == 0 && ProcessCloudData(true, cloudDataForGP)) Scene.Load("GameScene");
        cloudDataForGP = "";
    }
}
