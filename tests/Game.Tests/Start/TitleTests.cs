/*
 * Checks which title picture goes up for a language, and that the airship stays near the middle of
 * the view when the window turns from landscape to portrait. The language is set before the two
 * logo controllers are added, so that it is in place when they choose their picture.
 */
namespace Game.Tests.Start;

/// <summary>Each script has a title of its own, one for the first picture and one for the zoo.</summary>
public sealed class TitleTests : FreshGame
{
    [Theory]
    [InlineData("en", "Lasso", "Airship"), InlineData("de", "Lasso", "Airship"), InlineData("ru", "Lasso", "Airship")]
    [InlineData("zh-TW", "Lasso", "Airship"), InlineData("ja", "Airship", "Airship")]
    public void The_title_hangs_in_the_players_writing(string language, string before, string overTheZoo)
    {
        Texts.Language = language;
        var (first, second) = (Scene.Add<LogoIntroController>("first").Object, Scene.Add<LogoZooController>("second").Object);
        Frames(1);
        Assert.Equal((before, overTheZoo), (Icon(first), Icon(second)));
        // English and German keep GameInfo.Name as the title; in the other three languages the
        // text must differ from it.
        Assert.Equal(language is "en" or "de", Texts.Get("GameTitle") == GameInfo.Name);

        static string Icon(GameObject title) => title.All<Image>(hidden: true)[0].Object.Name;
    }

    [Fact]
    public void Under_the_title_the_ship_stays_in_the_picture_while_the_window_changes()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Start = "zoo" });
        AwaitTheTitle();
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        foreach (var (width, height) in ((int, int)[])[(1280, 720), (720, 1280)])
        {
            Screen.Resize(width, height);
            Frames(5);
            // Viewport coordinates run from 0 to 1, so the ship's midpoint may stray 0.2 from the
            // centre at 0.5.
            var middle = Camera.Main!.ToViewport((ship.airshipFront!.Position + ship.airshipBack!.Position) / 2);
            Assert.True(middle is { X: > 0.3f and < 0.7f, Y: > 0.3f and < 0.7f }, $"{width}x{height}: {middle}");
        }
    }
}
