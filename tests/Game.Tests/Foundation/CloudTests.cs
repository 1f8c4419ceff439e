/*
 * Checks when the player's data is uploaded to the cloud, when it is taken over from there, and
 * which copy wins. The constructor logs in and marks the time as known; a load has to succeed
 * before a save may upload. The tests read or plant the cloud copy directly on the publisher's
 * disk, and go on after a restart or on a new device with Continue.
 */
namespace Game.Tests.Foundation;

public class CloudTests : FreshGame
{
    public CloudTests() => Begin();

    static ICloudStorageProvider Storage => Cloud.Provider.Storage;

    /// <summary>
    /// Reads and writes the copy past the game's own code. An empty text stands for no copy at all.
    /// </summary>
    static string InCloud
    {
        get => PublisherLink.Publisher.Disk.Read(CloudFile) ?? "";
        set => PublisherLink.Publisher.Disk.Write(CloudFile, value);
    }

    /// <summary>
    /// The path is worked out at each use, since the user id is part of it.
    /// </summary>
    static string CloudFile => $"cloud/{PublisherLink.Publisher.Accounts.UserId}/GameData.dat.txt";
    static string Reported => PublisherLink.Publisher.Disk.Read("analytics.log") ?? "";

    static void Begin()
    {
        OstrixPackage.InitSDK();
        OstrixPackage.Login(null);
        Frames(60);
        // A status of 2 lets uploads through, and tests set 0 where the time should be unknown.
        EventTimer.SyncTimeStatus = 2;
    }

    /// <summary>Goes on with the same cloud, on another device or after a restart on this one.</summary>
    static void Continue(string cloud, bool onNewDevice)
    {
        if (onNewDevice) Loop.Reset(Time.Calendar.AddHours(1));
        else Restart();
        Begin();
        // A new device begins with nothing, so the copy is put back by hand, after the login on
        // which its path depends.
        InCloud = cloud;
    }

    static void Load()
    {
        Storage.Load();
        // The answer of the cloud comes some frames later, so a test that looked at once would see
        // the old state.
        Frames(60);
    }

    static void Save()
    {
        Storage.Save();
        Frames(60);
    }

    [Fact]
    public void Nothing_is_uploaded_before_time_and_cloud_are_known()
    {
        _ = new CloudInt("level", 5, PersistenceType.Latest);
        Save();
        // Nothing has been loaded yet. The data has to stay marked as dirty, or the refused save
        // would never be made up for.
        Assert.Equal(("", true), (InCloud, DataManager.IsLocalDataDirty));

        Load();
        EventTimer.SyncTimeStatus = 0;
        Save();
        Assert.Equal(("", true), (InCloud, DataManager.IsLocalDataDirty));

        EventTimer.SyncTimeStatus = 2;
        Save();
        Assert.Equal((DataManager.GetSerializeBase64Str(), false), (InCloud, DataManager.IsLocalDataDirty));
    }

    [Fact]
    public void A_new_device_takes_over_the_progress_before_it_uploads_any()
    {
        Load();
        new CloudInt("level", PersistenceType.Latest).Value = 7;
        new CloudCurrencyInt("coins").Value = 100;
        Save();

        // The argument is read before the reset takes place, which is how the copy reaches the new
        // device.
        Continue(InCloud, onNewDevice: true);
        var (level, coins) = (new CloudInt("level", PersistenceType.Latest), new CloudCurrencyInt("coins"));
        // This save must not upload. If it did, the zeros of the new device would replace 7 and
        // 100 before the load below.
        Save();
        Assert.Equal((0, 0), (level.Value, coins.Value));
        Load();
        Assert.Equal((7, 100), (level.Value, coins.Value));
    }

    /// <summary>The game has ended before its last save reached the cloud. If the old copy won, everything that the game owes would be paid again.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(1, false)]
    [InlineData(60, true)]
    [InlineData(60, false)]
    public void What_was_taken_does_not_come_back_when_the_clock_is_turned_back(int minutes, bool timeIsKnown)
    {
        Load();
        new CloudString("owed", PersistenceType.Latest).Value = "hat";
        Save();
        string cloud = InCloud;

        Restart(daysLater: -1);
        // After going back a day, the clock stops the given minutes short of where it was. With 1,
        // the change below is stamped about a minute earlier than the cloud's copy, although it
        // was made later.
        Pass(TimeSpan.FromDays(1) - TimeSpan.FromMinutes(minutes));
        EventTimer.SyncTimeStatus = timeIsKnown ? 2 : 0;
        new CloudString("owed", PersistenceType.Latest).Value = "";
        Storage.Save();
        // Two frames only, so that the game ends before the upload is through; Continue then puts
        // the older copy in the cloud.
        Frames(2);

        Continue(cloud, onNewDevice: false);
        var owed = new CloudString("owed", PersistenceType.Latest);
        Load();
        // Judged by the clock alone, the hat would win. The local change has to hold nevertheless.
        Assert.Equal("", owed.Value);
    }

    [Fact]
    public void A_cloud_copy_that_stays_unreadable_is_replaced_after_the_third_start()
    {
        const string broken = """{"SIs":{},"SCs":{}}""";
        for (int start = 1; start <= 3; start++)
        {
            Continue(broken, onNewDevice: false);
            _ = new CloudInt("level", 5, PersistenceType.Latest);
            Load();
            Save();
            Assert.Contains("raw json payload", Reported);
            // On the first two starts the unreadable copy blocks uploading and is left as it is.
            // The third gives it up, counts the load as successful and lets the save replace it.
            Assert.Equal(start == 3, Storage.IsLoadCloudSuccess);
            Assert.Equal(start == 3, InCloud != broken);
            Assert.Equal(start == 3, Reported.Contains("cloud_data_self_heal"));
        }
    }

    [Fact]
    public void An_upload_that_fails_is_made_again_and_reported_once()
    {
        Load();
        _ = new CloudInt("level", 5, PersistenceType.Latest);
        PublisherLink.Publisher.Rules.Network = false;
        Save();
        Save();
        // Splitting at the word gives one piece more than there are reports, so two pieces mean
        // one report for two failed saves.
        Assert.Equal(2, Reported.Split("cloud_save_failed").Length);
        PublisherLink.Publisher.Rules.Network = true;
        Save();
        // No new change was made since the failures, so the earlier one must still have been
        // waiting.
        Assert.NotEmpty(InCloud);
    }

    [Fact]
    public void Another_players_copy_is_not_replaced_unread()
    {
        Load();
        _ = new CloudInt("level", 5, PersistenceType.Latest);
        Save();
        string ours = InCloud;
        // The stored user changes, while the account that InCloud reads from remains the same. The
        // load made before no longer counts, and neither save below may upload.
        OstrixPrefs.SetUserId("sister");
        DataManager.DeleteData();
        Save();
        _ = new CloudInt("level", 1, PersistenceType.Latest);
        Save();
        Assert.Equal(ours, InCloud);
    }
}
