namespace Trovano;

/// <summary>Shows what is new after an update, once the publisher has released the notice. After two weeks it may be shown again.</summary>
public sealed class UpdateNoticeManager : Singleton<UpdateNoticeManager>
{
    const string VersionKey = "UpdateNoticeManager_Version", DateKey = "UpdateNoticeManager_Date";
    const int DaysOfRest = 14;

    readonly GameWindow races = new("notice/PvPUpdateRoot");

    public List<UpdateNoticeModel> updateNoticeList = [new(1, "notice/PvPUpdateRoot", NoticeType.Normal)];

    public OnlineNoticeData onlineNoticeData { get; private set; } = new();

    public override void OnCreate() => onlineNoticeData = OnlineParameter.Record<OnlineNoticeData>(OnlineParameConstants.SPECIAL_NOTICE_DATA);

    /// <summary>Opens the notice and waits until it is closed, so that the next window of the queue comes after it.</summary>
    public Steps UIPushNotice(UIType uiType)
    {
        if (uiType == UIType.PVPNoticePush) yield return All(races.OpenUntilClosed());
    }

    /// <summary>False if the player has already raced: he needs no announcement then.</summary>
    public bool TellsOfRaces() => PVPManager.Instance.data.TutorialStep == 0 && GetNoticeModel().Exists(IsCanNotice);

    /// <summary>The notices to show on this device now. They count as shown from this call on.</summary>
    public List<UpdateNoticeModel> GetNoticeModel()
    {
        int told = Preferences.GetInt(VersionKey), today = EventTimer.Instance.GetCurrentLocalDays();
        bool rested = today - Preferences.GetInt(DateKey) > DaysOfRest;
        var due = updateNoticeList.FindAll(notice => notice.updateNoticeProfabsName != ""
            && (notice.updateNoticeVersion < 0 || onlineNoticeData.IsNoticeVersion(notice.updateNoticeVersion))
            && (rested || told < notice.updateNoticeVersion));
        Preferences.SetInt(VersionKey, onlineNoticeData.noticeVersion);
        Preferences.SetInt(DateKey, today);
        Preferences.Save();
        return due;
    }

    public bool IsCanNotice(UpdateNoticeModel? model) => model?.noticeType switch
    {
        null => false,
        NoticeType.Normal => onlineNoticeData.IsEnable(),
        NoticeType.SpecialEvent => SpecialEventManager.Instance.Festival is not null,
        _ => true,
    };
}
