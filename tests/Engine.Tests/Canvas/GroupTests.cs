/*
 * Checks which objects a touch in the middle of the screen reaches, and in which order. Each test
 * builds a scene, asks Under for the names from the top down, changes one property and asks again.
 * Canvas groups, sorting orders and signs in the world are covered.
 */
namespace Engine.Tests.Canvas;

public class GroupTests : Fresh
{
    static readonly Vector2 middle = new(360, 640);

    static List<string> Under()
    {
        var found = new List<GameObject>();
        UIEvents.Under(middle, found);
        return [.. found.Select(o => o.Name)];
    }

    [Fact]
    public void A_group_switches_its_buttons_off_and_lets_touches_through()
    {
        var button = Kit.Button("button", Hue.Green, "Go").At(Anchor.Centre, 0, 0, 200, 100);
        var group = Kit.Box("group").Fill().And<CanvasGroup>().With(button);
        Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(Kit.TouchArea("ground").Fill(), group));
        Assert.Equal(["Face", "button", "ground"], Under());

        group.Get<CanvasGroup>()!.Interactable = false;
        // The group changes the look as well as the state: the green button turns grey, and its
        // own colour must come back afterwards.
        Assert.Equal((ControlState.Disabled, Hue.Grey), (button.Get<Button>()!.State, button.Get<Panel>()!.Hue));
        group.Get<CanvasGroup>()!.Interactable = true;
        Assert.Equal(Hue.Green, button.Get<Panel>()!.Hue);

        group.Get<CanvasGroup>()!.BlocksRaycasts = false;
        Assert.Equal(["ground"], Under());
    }

    [Fact]
    public void A_canvas_with_an_order_of_its_own_lies_over_its_neighbours()
    {
        // Raised comes first among the children, so by position alone it would lie below its
        // neighbour. Only the order of 5 lifts it, as the second check with 0 shows.
        var raised = Kit.Box("raised").Fill().And<Engine.Canvas>(c => c.SortingOrder = 5).With(Kit.TouchArea("upper").Fill());
        Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(raised, Kit.TouchArea("lower").Fill()));
        Assert.Equal(["upper", "lower"], Under());
        raised.Get<Engine.Canvas>()!.SortingOrder = 0;
        Assert.Equal(["lower", "upper"], Under());
    }

    [Fact]
    public void A_sign_in_the_world_takes_touches_where_the_camera_shows_it()
    {
        Scene.Add<Camera>("camera").Object.Position = new(0, 0, -10);
        var sign = Kit.Box("sign").Sized(200, 100).And<Engine.Canvas>(c => c.Space = CanvasSpace.World).With(Kit.TouchArea("board").Fill());
        // At this scale the sign is 2 units wide and 1 high. Moved 3 units to the side, it no
        // longer covers the middle.
        sign.LocalScale = new(0.01f);
        Scene.Add(sign);
        Assert.Equal(["board"], Under());
        sign.Position = new(3, 0, 0);
        Assert.Empty(Under());
    }

    /// <summary>The lettering of a gate far to the right used to lie across a photo that was taken along it.</summary>
    [Fact]
    public void A_long_sign_far_outside_the_picture_does_not_reach_into_it()
    {
        Scene.Add<Camera>("camera");
        // The sign becomes 24 units long and is turned to run along the view, 40 units to the
        // right. If it is centred on z = 3, it reaches from -9 to 15, so a part lies behind the
        // camera, where a plain projection would mirror points across the picture.
        var sign = Kit.Box("sign").Sized(2400, 100).And<Engine.Canvas>(c => c.Space = CanvasSpace.World).With(Kit.TouchArea("board").Fill());
        (sign.LocalScale, sign.LocalEuler, sign.Position) = (new(0.01f), new(0, 90, 0), new(40, 0, 3));
        Scene.Add(sign);
        Assert.Empty(Under());
    }
}
