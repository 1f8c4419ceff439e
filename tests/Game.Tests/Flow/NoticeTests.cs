/*
 * Checks when release notices are due and how an open one holds up its caller. The first test adds
 * a bare clock and manager to the scene and sets the release through a remote parameter, while the
 * second enters the zoo and runs the manager's routine through GM, watching whether it is done.
 */
namespace Game.Tests.Flow;

public class NoticeTests : FreshGame
{
    [Fact]
    public void A_notice_is_due_when_it_is_released_and_again_after_two_weeks()
    {
        PublisherLink.Publisher.Parameters.Change("Special_Notice_Data", """{"open":"on","end_time":"20371231","notice_v":2}""");
        Scene.Add<EventTimer>("clock");
        var notices = Scene.Add<UpdateNoticeManager>("notices");
        notices.updateNoticeList =
            [new(2, "now", NoticeType.Normal), new(3, "later", NoticeType.Normal), new(-1, "always", NoticeType.Normal), new(1, "", NoticeType.Normal)];
        string Due() => string.Join(' ', notices.GetNoticeModel().Select(static notice => notice.updateNoticeProfabsName));

        // Asking is what uses a notice up, so the second call in the same tuple comes back empty.
        // Version 2 matches the parameter and -1 needs no match, while 3 and 1 are left out.
        Assert.Equal(("now always", ""), (Due(), Due()));
        Pass(TimeSpan.FromDays(14));
        Assert.Equal("", Due());
        Pass(TimeSpan.FromDays(15));
        Assert.Equal("now always", Due());
        notices.onlineNoticeData.noticeVersion = 3;
        // Only the version 3 entry is new here, because "always" was handed out a moment ago.
        Assert.Equal("later", Due());
        Assert.True(notices.IsCanNotice(notices.updateNoticeList[0]) && !notices.IsCanNotice(null));
    }

    [Fact]
    public void The_queue_waits_while_the_notice_is_open()
    {
        EnterTheZoo();
        Assert.True(End(UIType.DailyPush));
        var showing = GM.Instance.Run(UpdateNoticeManager.Instance.UIPushNotice(UIType.PVPNoticePush));
        Frames(60);
        Assert.False(showing.Done);
        Scene.First<NoticeUI>()!.OnClose();
        Frames(60);
        Assert.True(showing.Done);
        NothingWentWrong();

        static bool End(UIType type)
        {
            var showing = GM.Instance.Run(UpdateNoticeManager.Instance.UIPushNotice(type));
            Frames(2);
            return showing.Done;
        }
    }
}
