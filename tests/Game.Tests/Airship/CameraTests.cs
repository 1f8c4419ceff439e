/*
 * Tests where the camera, Eye, stands along the ship and where things then appear in the window.
 * Each test gets its ship from Board, moves the camera by a choice, a finger, the wheel or
 * directly, and lets frames pass before it measures, because the camera travels over time. The
 * measures are the camera's Z against RestingPlace or against topRight, the end of its way, and
 * places on deck projected into the window.
 */
using Trovano;

namespace Game.Tests.Airship;

public sealed class CameraTests : ShipGame
{
    [Fact]
    public void After_a_pen_has_come_aboard_most_of_the_ship_is_seen_again()
    {
        Board(2, ["buffalo0", "zebra0"], GenusName.buffalo);
        Ship.LookWhereItGrows();
        float end = Eye.Position.Z;
        // The camera must first have gone well away, or the return below would prove nothing.
        Assert.True(end > Eye.RestingPlace(Ship) + 20);
        Eye.ShipExpandReturnToDefault();
        // With a resting place of 30 and an end of 100, the camera may stop between 29 and 50. If
        // the end is at 60, it has to come back to 31 or less.
        Wait(2);
        // On a long ship the camera does not return all the way, because the new pen would be out of view.
        Assert.InRange(Eye.Position.Z, Eye.RestingPlace(Ship) - 1, MathF.Max(Eye.RestingPlace(Ship) + 1, end - 50));
    }

    /// <summary>
    /// The first number is the frames per second. The drag takes the same third of a second at both
    /// rates and must lead to the same place.
    /// </summary>
    [Theory]
    [InlineData(60, 562, 1000)]
    [InlineData(30, 562, 1000)]
    [InlineData(60, 1280, 720)]
    public void The_deck_keeps_to_the_finger_the_wheel_rolls_it_on_and_an_end_springs_back(int pictures, int width, int height)
    {
        Board(14, []);
        Wait(1);
        Screen.Resize(width, height);
        Frames(2);
        // The bow is at the top of a tall window, and at the left of a wide one.
        bool isWide = width > height;
        Vector2 ToWindow(float toBow) => isWide ? new(width * (1 - toBow), height / 2f) : new(width / 2f, height * toBow);
        // The reverse of ToWindow: a share of the window along the ship's axis. A share of 0.3 is
        // Y = 300 in a window 1000 high, and X = 896 in a wide one of 1280.
        float ToBow(Vector3 place) => Camera.Main!.ToScreen(place) is var at && isWide ? 1 - at.X / width : at.Y / height;
        var deck = new Vector3(0, 0, Eye.Position.Z + ZooView.Ahead);
        // Goes along the deck in whole units to a point that appears where the finger will touch,
        // so that both can be compared after the drag.
        for (; ToBow(deck) > 0.3f; deck.Z--) { }

        float start = ToBow(deck), finger = 0.3f;
        Input.Feed(0, ToWindow(finger), true);
        Loop.Frame(1f / pictures);
        for (int i = 0; i < pictures / 3; i++)
        {
            // The finger covers half the window in all, in 20 steps of 0.025 at 60 frames per
            // second or in 10 steps of 0.05 at 30.
            Input.Feed(0, ToWindow(finger += 0.5f / (pictures / 3)), true);
            Loop.Frame(1f / pictures);
        }
        // The camera follows with a short delay.
        Frames(5);
        Assert.Equal(start + 0.5f, ToBow(deck), 0.06f);
        Input.Feed(0, ToWindow(finger), false);
        Wait(2);

        float before = ToBow(deck);
        Input.Feed(wheel: 1);
        Wait(2);
        Assert.InRange(before - ToBow(deck), 0.05f, 0.3f);

        float end = Eye.topRight!.Position.Z;
        // Puts the camera 15 units past its end, where it cannot stay. After four seconds it has
        // to be back within 2.
        Eye.Position = Eye.Position with { Z = end + 15 };
        Wait(4);
        Assert.InRange(Eye.Position.Z, end - 2, end + 2);
    }

    [Fact]
    public void The_chosen_pen_can_be_touched_beside_its_panel_while_the_window_changes_its_shape()
    {
        Board(4, ["buffalo0"]);
        var pen = Pen(GenusName.buffalo);
        Ship.SelectEnclosure(pen);
        var under = new List<GameObject>();
        foreach (var (width, height) in ((int, int)[])[(720, 1280), (1280, 720), (2560, 1080), (1024, 768), (960, 1280)])
        {
            Screen.Resize(width, height);
            Wait(3);
            // The pen's place is projected anew for each window, since the shape of the window
            // moves it. The first object found there must be a touch area, so nothing of the
            // interface may cover it.
            var at = Camera.Main!.ToScreen(pen.centerPosition).AsVector2();
            UIEvents.Under(at, under);
            Assert.True(under.FirstOrDefault()?.Get<ZooTouchArea>() is not null,
                $"In a window of {width}x{height} the pen lies at {at}, below {under.FirstOrDefault()}");
        }
    }

    [Fact]
    public void A_slow_frame_does_not_fly_past_the_pen()
    {
        Board(4, ["buffalo0"]);
        Wait(1);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        // The whole way from here to the view of the pen, measured before the frame, so that the
        // step can be given as a share of it.
        float way = Pen(GenusName.buffalo).Position.Z + Eye.enclosureFocusOffsetZ - Eye.Position.Z;
        float before = Eye.Position.Z;
        Loop.Frame(0.5f);
        // One frame of half a second covers 0.4 of the way, so the camera is still short of its
        // goal.
        Assert.Equal(0.4f, (Eye.Position.Z - before) / way, 0.01f);
    }

    [Fact]
    public void Whoever_comes_back_after_an_hour_finds_the_view_over_his_ship()
    {
        Board(14, []);
        Wait(1);
        float end = Eye.topRight!.Position.Z;
        Eye.Position = Eye.Position with { Z = end + 1 };
        // The whole hour passes in a single frame, which must not throw the camera off the ship.
        Loop.Frame(3600);
        Assert.InRange(Eye.Position.Z, end - 1, end + 1);
    }

    [Theory]
    [InlineData(720, 1280), InlineData(1280, 720)]
    public void From_the_bow_of_a_long_ship_a_press_leads_back(int width, int height)
    {
        Board(14, []);
        Screen.Resize(width, height);
        Eye.Position = Eye.Position with { Z = Eye.topRight!.Position.Z };
        // The button needs some frames to appear after the camera was set to the far end.
        Wait(0.5f);
        TapButton("Zoo/bar_bot/InitCameraPosBtn(Clone)");
        Wait(2);
        Assert.Equal(Eye.RestingPlace(Ship), Eye.Position.Z, 15f);
        Assert.False(UIController.Instance.uiAnim!.Object.Find("Zoo/bar_bot/InitCameraPosBtn(Clone)")!.Shown);
    }
}
