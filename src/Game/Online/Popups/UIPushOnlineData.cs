namespace Trovano;

/// <summary>The publisher's list of windows that may open by themselves on a day, and how much play each waits for.</summary>
public sealed class UIPushOnlineData : OnlineDataBase
{
    const string SavedKey = "UIPushData", DailyTimer = "UIPush";

    /// <summary>The windows in the publisher's order.</summary>
    public List<OpenUIPushData> openUIPushList { get; } = [];

    public static UIPushOnlineData Create()
    {
        var record = new UIPushOnlineData();
        record.Init(OnlineParameter.GetUIPushData());
        return record;
    }

    public void Init(string text)
    {
        if (Json.Read<string[]>(text) is not { } entries) return;
        string[] stillToShow = Preferences.GetText(SavedKey).Split('|');
        foreach (string entry in entries.Distinct())
        {
            if (OpenUIPushData.Create(entry) is not { } push) continue;
            push.available = stillToShow.Contains(entry);
            openUIPushList.Add(push);
        }
    }

    public void Save()
    {
        Preferences.SetText(SavedKey, string.Concat(openUIPushList.Where(static p => p.available).Select(static p => p.key + "|")));
        Preferences.Save();
        Cloud.Provider.Storage.Save();
    }

    /// <summary>On the first call of a day all windows may open again, and the day's counts begin at 0.</summary>
    public void UpdateNewDayData()
    {
        if (!EventTimer.Instance.DailyCheck(DailyTimer)) return;
        GM.Instance.StartGameTime = GM.Instance.PerDayTotalOpenGameCount = 0;
        ClearOneDayUIPush();
        foreach (var push in openUIPushList) push.available = true;
        Save();
    }

    public void ClearOneDayUIPush()
    {
        foreach (var push in openUIPushList) push.available = false;
        Preferences.SetText(SavedKey, "");
    }
}
