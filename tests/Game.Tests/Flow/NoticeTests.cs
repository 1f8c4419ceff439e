namespace Game.Tests.Flow;

public class NoticeTests : FreshGame
{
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
