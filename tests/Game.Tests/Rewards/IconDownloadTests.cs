/*
 * Checks how pictures that the game lacks are fetched from a web host, stored as files and put
 * into image slots. The constructor serves a made-up host that notes each path asked for, the
 * tests request icons through RewardManager, and a few frames later they look at the slots, the
 * files and the noted paths.
 */
namespace Game.Tests.Rewards;

public class IconDownloadTests : FreshGame
{
    const string Host = "pictures.trovano.example", File = "Textures/Icons/Hat/hatOfTomorrow.png";

    readonly List<string> asked = [];
    /// <summary>
    /// Field initialisers run before the base constructor, so the slots exist before the game is
    /// set up. They join the scene later, in the tests.
    /// </summary>
    readonly Image first = Slot(), second = Slot();

    static RewardManager Rewards => RewardManager.Instance;

    public IconDownloadTests()
    {
        EnterTheZoo();
        Web.Serve(Host, call =>
        {
            asked.Add(call.Address.AbsolutePath);
            return new(200, Picture());
        });
    }

    static Image Slot() => Kit.Icon("Slot", "gift").Get<Image>()!;

    /// <summary>Random colours, so that the file is not too small.</summary>
    static byte[] Picture()
    {
        var picture = new Picture(128, 128);
        // The fixed seed makes the same picture on every run.
        new Random(1).NextBytes(picture.Pixels);
        return picture.ToPng();
    }

    void AskForBoth()
    {
        Scene.Add(first.Object);
        Scene.Add(second.Object);
        Rewards.SetIconSprite(first, "hatOfTomorrow", RewardType.Hat);
        Rewards.SetIconSprite(second, "hatOfTomorrow", RewardType.Hat);
        Frames(12);
    }

    [Fact]
    public void Two_slots_that_want_the_same_new_hat_fetch_it_once_and_the_next_start_not_at_all()
    {
        AskForBoth();
        Assert.Equal(["/" + File], asked);
        Assert.Equal((true, true), (first.Enabled, second.Enabled));
        Assert.Equal(128, first.Sprite!.Texture!.Width);
        Assert.True(Files.Exists(File));
        // False means that there is nothing left to fetch, because the file exists.
        Assert.False(Rewards.CacheIcon("hatOfTomorrow", RewardType.Hat));
    }

    [Fact]
    public void A_file_that_was_broken_off_is_fetched_again()
    {
        // 500 bytes are too few for a whole picture, so the file must not pass as stored.
        Files.Write(File, new byte[500]);
        AskForBoth();
        Assert.Single(asked);
        Assert.True(Files.Read(File)!.Length > 1024);
    }

    [Fact]
    public void A_picture_that_never_comes_does_not_hold_up_the_next()
    {
        // Replaces the constructor's handler: only the first picture fails, and the one asked for
        // after it must still arrive.
        Web.Serve(Host, call => call.Address.AbsolutePath == "/" + File ? new(404, []) : new(200, Picture()));
        Scene.Add(second.Object);
        Rewards.CacheIcon("hatOfTomorrow", RewardType.Hat);
        Rewards.SetIconSprite(second, "hatOfTheDayAfter", RewardType.Hat);
        Frames(12);
        Assert.Equal((false, true), (Files.Exists(File), second.Enabled));
    }

    [Theory]
    [InlineData("../../preferences")]
    [InlineData("a/b")]
    [InlineData("a\\b")]
    [InlineData("..")]
    public void A_name_that_leads_elsewhere_has_no_file(string name) => Assert.Equal("", RewardManager.CachePath(name, RewardType.Hat));
}
