namespace Trovano;

/// <summary>
/// Decides for everything that comes and goes whether its button stands in the live column or behind "More", and knows which
/// of it the player has looked at.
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

    /// <summary>Rewards or news have changed: the marks are asked again at once.</summary>
    public void CheckNotice() => HomeButtons.Refresh();

    /// <summary>The place of a button in the publisher's list; below 0 if it is not named.</summary>
    internal int PlaceInList(HomeButton button) => button.Activity == ActivityType.None ? -1 : Array.FindIndex(named, info => info.Matches(button));

    /// <summary>Whether there is something that the player has not looked at. With <paramref name="sign"/> this was the look.</summary>
    internal bool CheckIsNewVersion(HomeButton button, bool sign)
    {
        if (button.Version?.Invoke() is not { Length: > 0 } version) return false;
        if (!looks.TryGetValue(button.Key, out var look)) looks[button.Key] = look = new(button.Key);
        int today = EventTimer.Instance.GetCurrentDays();
        // What stays the player's is new once; what comes and goes is shown again after a while.
        bool isNew = look.Version.Value != version || (button.Activity != ActivityType.None && today - look.Day.Value > onlineData.DaysUntilNewAgain);
        if (!isNew || !sign) return isNew;
        (look.Version.Value, look.Day.Value) = (version, today);
        Cloud.Provider.Storage.Save();
        return true;
    }

    /// <summary>What the player saw last, and on which day.</summary>
    sealed class LastLook(string key)
    {
        public readonly CloudString Version = new(key + "_version", PersistenceType.Latest);
        public readonly CloudInt Day = new(key + "_versionDate", PersistenceType.Latest);
    }
}
