using System.Runtime.InteropServices;
using Names = Trovano.ThinkingDataCloudConstants;

namespace Trovano;

// What to do when the cloud's text cannot be read. It may be a passing fault of the connection, so our copy must not replace it at once. If it stays
// unreadable several times our copy does replace it, or the player would never have a copy in the cloud again.
public sealed partial class CloudSaveWrapper
{
    const int c_corruptStrikesToHeal = 3;
    const string c_corruptStrikesKey = "CloudSaveWrapper_corruptStrikes";
    const string c_emptyCloudCountKey = "CloudSaveWrapper_emptyCloudCount";
    const string c_emptyCloudLastTicksKey = "CloudSaveWrapper_emptyCloudLastTicks";

    void CountCorruptStrike(string data)
    {
        int strikes = Preferences.GetInt(c_corruptStrikesKey) + 1;
        Preferences.SetInt(c_corruptStrikesKey, strikes);
        ForgetEmptyClouds();
        Preferences.Save();

        IsLoadCloudSuccess = strikes >= c_corruptStrikesToHeal;
        if (IsLoadCloudSuccess) Report.Event(Names.CLOUD_DATA_SELF_HEAL, (Names.KEY_STRIKES, strikes));
        Report.Event(Names.CLOUD_DATA_CORRUPTED, (Names.KEY_REASON, Reason(corruptReason!)), (Names.KEY_DATA_LEN, data.Length), (Names.KEY_STRIKES, strikes));
    }

    static void ForgetTrouble()
    {
        if (Preferences.GetInt(c_corruptStrikesKey) != 0) Preferences.Delete(c_corruptStrikesKey);
        int empty = ForgetEmptyClouds();
        if (empty != 0) Report.Event(Names.CLOUD_EMPTY_RESCUED, (Names.KEY_EMPTY_COUNT, empty));
        Preferences.Save();
    }

    /// <summary>Deletes a counter of earlier versions, which counted how often the cloud was empty, and returns its value.</summary>
    static int ForgetEmptyClouds()
    {
        int count = Preferences.GetInt(c_emptyCloudCountKey);
        if (count == 0) return 0;
        Preferences.Delete(c_emptyCloudCountKey);
        Preferences.Delete(c_emptyCloudLastTicksKey);
        return count;
    }

    /// <summary>
    /// Reports when a merge changes the progress while the player is playing. Before the game scene nobody has seen the progress yet, so nothing is
    /// reported.
    /// </summary>
    void ReportMergeAfterStart()
    {
        if (Scene.Active != "GameScene") return;
        const int most = 10;
        Report.Event(Names.CLOUD_MERGE_AFTER_START,
            (Names.KEY_PLATFORM, RuntimeInformation.RuntimeIdentifier),
            (Names.KEY_CHANGED_KEYS, lastMergeChangedKeys.Length), (Names.KEY_ELAPSED, (int)Time.Real),
            (Names.KEY_KEYS_SAMPLE, string.Join(',', lastMergeChangedKeys.Take(most))));
    }
}
