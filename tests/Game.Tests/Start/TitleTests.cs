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
        Assert.Equal(language is "en" or "de", Texts.Get("GameTitle") == GameInfo.Name);

        static string Icon(GameObject title) => title.All<Image>(hidden: true)[0].Object.Name;
    }
}
