namespace Trovano;

/// <summary>On some channels each account has its own zoo. They are all kept on the device, and opening one never changes another.</summary>
static class AccountZoo
{
    public static bool AreApart => OstrixLocalization.IsTXChannel() || OstrixLocalization.IsWechatChannel();

    /// <summary>
    /// The id of the player who is signed in, needed before the first saved value is read. The publisher is asked, because the game may have ended
    /// before it was told of a sign-in.
    /// </summary>
    public static string OfLastPlayer() =>
        OstrixLocalization.IsChinaChannel() && AreApart && OstrixPackage.IsLogin() ? OstrixPackage.GetUserId() : "";

    /// <summary>Saves the previous player's zoo and restarts the game with this player's. Returns false if that zoo is open already.</summary>
    public static bool Open(string player)
    {
        if (OstrixPrefs.UserId == player) return false;
        // A player who has a zoo without an account is asked whether he wants to take it over.
        if (OstrixPrefs.UserId == "" && ZooManager.Instance.AnimalCountTotal_AlreadyGet() > 0 && !DataStatus.IsDataType(DataStatusType.olderMerged))
            DataStatus.UpdateDataType(DataStatusType.older);
        GM.Existing?.KeepWhatTheRideHasEarned();
        DataManager.SaveToDisk();
        OstrixPrefs.SetUserId(player);
        Reopen();
        return true;
    }

    /// <summary>Restarts the game scene, so that everything is loaded again from the saved game.</summary>
    public static void Reopen()
    {
        DataManager.DeleteData();
        Scene.Load("GameScene");
    }
}
