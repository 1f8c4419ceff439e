namespace Game.Tests.Online;

public class PushTests : FreshGame
{
    const string Rating = "RATEPush,PlayGameCount,3", Wheel = "LuckyDrawPush,TimeSpending,5,lucky";

    [Fact]
    public void Every_window_may_come_once_on_each_day_of_the_player()
    {
        PublisherLink.Publisher.Parameters.Change("UIPushData", $"""["{Rating}","{Wheel}","{Rating}","RATEPush,None,3","RATEPush,PlayGameCount","None,PlayGameCount,1","RATEPush,PlayGameCount,soon"]""");
        Scene.Add<EventTimer>("clock");
        Scene.Add<GM>("GM");
        var list = UIPushOnlineData.Create();
        Assert.Equal([Rating, Wheel], list.openUIPushList.Select(static push => push.key));
        Assert.DoesNotContain(list.openUIPushList, static push => push.available);

        list.UpdateNewDayData();
        Assert.Equal($"{Rating}|{Wheel}|", Preferences.GetText("UIPushData"));
        list.openUIPushList[0].available = false;
        list.Save();
        list.UpdateNewDayData();
        Assert.Equal([false, true], list.openUIPushList.Select(static push => push.available));
        Assert.Equal([false, true], UIPushOnlineData.Create().openUIPushList.Select(static push => push.available));

        Pass(TimeSpan.FromDays(1));
        list.UpdateNewDayData();
        Assert.DoesNotContain(list.openUIPushList, static push => !push.available);
    }
}
