namespace Trovano;

/// <summary>
/// What happens when a new device gets its first answer from the cloud. If the game is running already, the zoo from the cloud can only be taken over
/// by restarting the game scene. So this waits for a quiet moment, and asks a player who already has a zoo on this device too.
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
        // The cloud holds no saved game yet, so there is nothing to ask about.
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
    /// If the player answers "not now" the cloud counts as not yet read: nothing is uploaded over the old zoo in this session, and the next start
    /// takes it over.
    /// </summary>
    void FirstLoadCloudCallback(int btnIndex)
    {
        if (btnIndex == 0 && ProcessCloudData(true, cloudDataForGP)) Scene.Load("GameScene");
        cloudDataForGP = "";
    }
}
