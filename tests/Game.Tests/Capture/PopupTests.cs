using Game.Tests.Zoo;

namespace Game.Tests.Capture;

public class PopupTests : ZooGame
{
    [Fact]
    public void The_zoo_presents_each_catch_that_it_has_room_for_in_order()
    {
        Grow(2);
        var capture = AnimalCaptureController.Instance;
        capture.recentlyCapturedAnimals.AddRange([Skin("zebra0"), Skin("seal0"), Skin("ostrich0")]);
        capture.Run(capture.RecentlyCapturedSequence());
        foreach (string shown in (string[])["ZEBRA", "OSTRICH"])
        {
            PlayUntil(() => capture.recentlyCapturedPopupRoot?.Find("Backing/Welcome") is { Shown: true }, atMost: 5);
            Assert.EndsWith(shown, capture.recentlyCapturedPopupRoot!.Find("Backing/Variant")!.Get<Text>()!.Value);
            capture.recentlyCapturedPopupRoot.On = false;
            Frames(2);
        }
        PlayUntil(() => !capture.HasRecentlyCapturedAnimals() && !capture.recentlyCapturedPopupRoot!.On, atMost: 5);
    }
}
