namespace Trovano;

/// <summary>On some channels each account has a zoo of its own. They lie side by side on the device: to open one never touches another.</summary>
static class AccountZoo
{
    public static bool AreApart => OstrixLocalization.IsTXChannel() || OstrixLocalization.IsWechatChannel();

    /// <summary>
    /// Asked before the first saved value is read. The publisher knows best who is signed in: the game may have ended before it heard of it.
    /// </summary>
    public static string OfLastPlayer() =>
        OstrixLocalization.IsChinaChannel() && AreApart && OstrixPackage.IsLogin() ? OstrixPackage.GetUserId() : "";

    /// <summary>Leaves the zoo of the player before as it is, and begins anew in that of this one. False if he is in it.</summary>
    public static bool Open(string player)
    {
        if (OstrixPrefs.UserId == player) return false;
        // Who has played without an account is asked about that zoo.
        if (OstrixPrefs.UserId == "" && ZooManager.Instance.AnimalCountTotal_AlreadyGet() > 0 && !DataStatus.IsDataType(DataStatusType.olderMerged))
            DataStatus.UpdateDataType(DataStatusType.older);
        DataManager.SaveToDisk();
        OstrixPrefs.SetUserId(player);
        Reopen();
        return true;
    }

    /// <summary>Everything is read again from what is saved.</summary>
    public static void Reopen()
    {
        DataManager.DeleteData();
        Scene.Load("GameScene");
    }
}
