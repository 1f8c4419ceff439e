namespace Trovano;

/// <summary>Presents what an update brought, once the publisher has released the notice. Every two weeks it may be told again.</summary>
public sealed class UpdateNoticeManager : Singleton<UpdateNoticeManager>
{
    const string VersionKey = "UpdateNoticeManager_Version", DateKey = "UpdateNoticeManager_Date";
    const int DaysOfRest = 14;

    readonly GameWindow races = new("notice/PvPUpdateRoot");

    public List<UpdateNoticeModel> updateNoticeList = [new(1, "notice/PvPUpdateRoot", NoticeType.Normal)];

    public OnlineNoticeData onlineNoticeData { get; private set; } = new();

    public override void OnCreate() => onlineNoticeData = OnlineParameter.Record<OnlineNoticeData>(OnlineParameConstants.SPECIAL_NOTICE_DATA);

    /// <summary>The queue of greetings waits until it is closed.</summary>
    public Steps UIPushNotice(UIType uiType)
    {
        if (uiType == UIType.PVPNoticePush) yield return All(races.OpenUntilClosed());
    }

    /// <summary>Whoever has raced knows them.</summary>
    public bool TellsOfRaces() => PVPManager.Instance.data.TutorialStep == 0 && GetNoticeModel().Exists(IsCanNotice);

    /// <summary>What is due on this device now. Asking counts as telling.</summary>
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
