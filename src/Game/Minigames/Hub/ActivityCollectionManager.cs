namespace Trovano;

/// <summary>
/// Decides which buttons of events and offers stand in the live column and which behind "More", and remembers what the player has looked at.
/// </summary>
public sealed class ActivityCollectionManager : Singleton<ActivityCollectionManager>
{
    OnlineActivityCollectionData onlineData = new();
    ActivityInfo[] named = [];
    readonly Dictionary<string, LastLook> looks = [];

    public override void OnCreate()
    {
        if (Json.Object(OnlineParameter.GetActivityCollectionData()) is null) Log.Error("Error OnlineActivityCollectionData");
        onlineData = OnlineParameter.Record<OnlineActivityCollectionData>(OnlineParameConstants.ACITVITY_COLLECT_DATA);
        named = [.. onlineData.activities];
    }

    /// <summary>Updates the marks on the buttons at once. Call this when rewards or news have changed.</summary>
    public void CheckNotice() => HomeButtons.Refresh();

    /// <summary>The place of a button in the publisher's list; below 0 if it is not named.</summary>
    internal int PlaceInList(HomeButton button) => button.Activity == ActivityType.None ? -1 : Array.FindIndex(named, info => info.Matches(button));

    /// <summary>
    /// True if this button leads to something that the player has not looked at yet. With <paramref name="sign"/> it counts as looked at from now on.
    /// </summary>
    internal bool CheckIsNewVersion(HomeButton button, bool sign)
    {
        if (button.Version?.Invoke() is not { Length: > 0 } version) return false;
        if (!looks.TryGetValue(button.Key, out var look)) looks[button.Key] = look = new(button.Key);
        int today = EventTimer.Instance.GetCurrentDays();
        // Permanent things are new only once. Events and offers count as new again after some days.
        bool isNew = look.Version.Value != version || (button.Activity != ActivityType.None && today - look.Day.Value > onlineData.DaysUntilNewAgain);
        if (!isNew || !sign) return isNew;
        (look.Version.Value, look.Day.Value) = (version, today);
        Cloud.Provider.Storage.Save();
        return true;
    }

    /// <summary>What the player last saw behind a button, and on which day.</summary>
    sealed class LastLook(string key)
    {
        public readonly CloudString Version = new(key + "_version", PersistenceType.Latest);
        public readonly CloudInt Day = new(key + "_versionDate", PersistenceType.Latest);
    }
}
