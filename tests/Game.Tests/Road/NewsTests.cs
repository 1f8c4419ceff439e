namespace Game.Tests.Road;

public class NewsTests : RoadGame
{
    [Fact]
    public void News_of_a_mission_waits_until_the_results_are_told()
    {
        OpenTheZoo();
        Ride();
        FallAndSeeTheResults();
        var bar = NotificationBar.Instance;
        bar.AddNotification("Tame an ostrich", 1, 1, showCheckmark: true);
        Frames(120);
        Assert.Equal(0, bar.notificationCanvasGroup.Alpha);
        Touch("Results/bar_bot/Next/Retry");
        PlayUntil(() => bar.notificationCanvasGroup.Alpha > 0, atMost: 10);
    }
}
