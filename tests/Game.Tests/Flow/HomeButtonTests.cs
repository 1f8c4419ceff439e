/*
 * Registers buttons with HomeButtons and checks where the zoo's screen puts them, what their marks
 * show and what a tap does. Buttons made by the helper share two fields: they read the number of
 * things to take anew each time and count their presses. The screen catches up only after some
 * frames, so the tests let frames run between a change and its check.
 */
namespace Game.Tests.Flow;

/// <summary>The buttons that features add to the zoo's screen, which keeps them up to date.</summary>
public class HomeButtonTests : FreshGame
{
    /// <summary>
    /// Where buttons end up below the HUD: beside the ship, in the panel on the other side, and in
    /// the groups of the window that More opens.
    /// </summary>
    const string Live = "Zoo/bar_top/Sides/RightPanel/", Own = "Zoo/bar_top/Sides/Panel/", Hub = "Zoo/Collection/Panel/Groups/";

    int presses, toTake = 2;

    public HomeButtonTests() => EnterTheZoo();

    static GameObject? Part(string path) => UIController.Instance.uiAnim!.Object.Find(path);
    static bool Shows(string path) => Part(path) is { Shown: true };

    HomeButton Button(string name, HomePlace place, ActivityType activity = ActivityType.None) =>
        new(name, place, 1, "gift") { Activity = activity, ToTake = () => toTake, Click = () => presses++ };

    [Fact]
    public void What_the_publisher_names_stands_beside_the_ship_and_the_rest_behind_More()
    {
        // Removes all features' own buttons, so that only those of this test are counted.
        foreach (var own in HomeButtons.All.ToArray()) HomeButtons.Remove(own.Name);
        // Gives the screen time to notice the removal. With nothing left to hold, More disappears
        // too.
        Frames(40);
        Assert.False(Shows(Live + "More"));
        HomeButtons.Add(Button("Chessboard", HomePlace.HubWhile, ActivityType.ChessboardEvent));
        HomeButtons.Add(Button("Pass", HomePlace.HubWhile, ActivityType.SpecialEvent));
        HomeButtons.Add(Button("Pet", HomePlace.HubBoard));
        HomeButtons.Add(Button("Missions", HomePlace.Own));
        Frames(2);
        Assert.True(Shows(Live + "Chessboard") && Shows(Own + "Missions") && Shows(Live + "More"));
        // Pass and Pet stand behind More with 2 things each, which makes 4. Chessboard and
        // Missions have places of their own and are not counted.
        Assert.Equal("4", Part(Live + "More/Mark/Count/Badge/Text")!.Get<Text>()!.Value);

        TapButton(Live + "More");
        Frames(30);
        Assert.True(Shows(Hub + "HubWhile/Pass") && Shows(Hub + "HubBoard/Pet") && !Shows(Hub + "HubDay"));
        // The buttons read this field when asked, so the badge must vanish without their being
        // registered again.
        toTake = 0;
        TapButton(Hub + "HubBoard/Pet");
        Frames(30);
        Assert.Equal((1, false, false), (presses, Shows(Hub), Shows(Live + "More/Mark/Count/Badge")));
    }

    [Fact]
    public void A_feature_that_stumbles_loses_its_own_button_only()
    {
        HomeButtons.Add(new("Race", HomePlace.Live, 1, "finish")
        {
            Shown = static () => throw new InvalidOperationException("no track"),
            Click = static () => { }
        });
        HomeButtons.Add(Button("Wheel", HomePlace.Live));
        Frames(40);
        // The failing button throws whenever it is asked, yet only one error is logged in 40
        // frames. The button added after it still appears.
        Assert.Equal((false, true, 1), (Shows(Live + "Race"), Shows(Live + "Wheel"), Log.Errors));
    }

    [Fact]
    public void News_is_marked_until_it_was_looked_at_and_what_comes_and_goes_again_after_two_weeks()
    {
        toTake = 0;
        string news = "hat";
        // The version is read through the variable, so a new value counts as news even after the
        // button was looked at.
        HomeButtons.Add(new("Wardrobe", HomePlace.Own, 1, "hat") { Version = () => news, Click = static () => { } });
        HomeButtons.Add(new("Boss", HomePlace.Live, 1, "boss")
        {
            Version = static () => "ostrich", Activity = ActivityType.SpecialBoss, Click = static () => { }
        });
        Assert.Equal((true, true), Dots());
        TapButton(Own + "Wardrobe");
        TapButton(Live + "Boss");
        Assert.Equal((false, false), Dots());
        news = "crown";
        Assert.Equal((true, false), Dots());
        TapButton(Own + "Wardrobe");
        // Fifteen days are more than two weeks, so the boss, which belongs to an activity, is
        // marked again. The wardrobe has none, and its version is unchanged, so it stays unmarked.
        Pass(TimeSpan.FromDays(15));
        Assert.Equal((false, true), Dots());

        static (bool, bool) Dots()
        {
            Frames(40);
            return (Shows(Own + "Wardrobe/Mark/New/Dot"), Shows(Live + "Boss/Mark/New/Dot"));
        }
    }

    /// <summary>
    /// If marks stayed although there is nothing to take and nothing new, players would ignore them. Only the missions' mark may stay, as long as the
    /// extra reward of the day can still be earned.
    /// </summary>
    [Theory, InlineData("zoo"), InlineData("late")]
    public void A_dot_goes_with_the_first_look(string start)
    {
        // The constructor has already entered a zoo, so the game must restart before it can begin
        // from the named one.
        Restart();
        EnterTheZoo(start);
        AnswerGreetings();
        var faces = new List<HomeUI>();
        // Hidden faces are collected too, so that buttons inside the closed More window are not
        // overlooked.
        UIController.Instance.uiAnim!.Object.GetAll(faces, hidden: true);
        Assert.NotEmpty(Marked());
        // The marked faces are gathered into an array once, before the first click. Marks that
        // vanish meanwhile do not disturb the loop.
        foreach (var face in Marked())
        {
            face.OnButtonClick();
            Frames(30);
            while (CloseOne()) Frames(60);
        }
        Assert.Equal(["Missions"], Marked().Select(static face => face.Button.Name));

        HomeUI[] Marked() => [.. faces.Where(static face => face is { Object.On: true, IsNew: true })];
    }
}
