/*
 * Checks that the SDK waits for the player's age before it starts, that the age outlives a
 * restart, and that the channel sets code, language and the need for that age. The managers are
 * reached through their Instance properties, and the tests read these only for what the access
 * sets going. Rules and channel are therefore set before the first access, and frames then pass
 * until the question or the status is there. The last test measures the garbage of an SDK that has
 * nothing to do.
 */
using static Trovano.OstrixPackage;

namespace Game.Tests.PublisherSdk;

public class StartTests : SdkGame
{
    [Fact]
    public void Nothing_starts_before_the_player_has_told_an_age()
    {
        _ = GameAgeGateManager.Instance;
        _ = OstrixSDKManager.Instance;
        Pass(TimeSpan.FromHours(1));
        Assert.Equal(InitStatus.None, Status);

        var question = Scene.Root.GetInChildren<OstrixPrivacyPolicy>()!;
        // The slider has not been moved yet, so this confirmation must only bring up the warning
        // and leave the popup unanswered.
        question.Confirm();
        Frames(1);
        Assert.True(question.Object.Find("Panel/Warning")!.Shown);
        Assert.False(GameAgeGateManager.alreadClickedAgePopup);

        question.Object.GetInChildren<Slider>()!.Value = 12;
        question.Confirm();
        Frames(2);
        // The age is kept twice, as a float in the preferences and as a whole number in the
        // manager.
        Assert.Equal((12f, 12, InitStatus.Inited), (Preferences.GetFloat("UserAge"), GameAgeGateManager.Instance.playerAge, Status));

        Restart();
        Assert.Equal(12, GameAgeGateManager.Instance.playerAge);
        Assert.Null(Scene.Root.GetInChildren<OstrixPrivacyPolicy>());
    }

    /// <summary>
    /// A year of birth must come out as the same 31 as the plain age, so the second case depends on
    /// the year that the game's clock shows.
    /// </summary>
    [Theory]
    [InlineData("31"), InlineData("1995")]
    public void Another_question_lists_ages_and_years(string choice)
    {
        PublisherLink.Publisher.Rules.AgeQuestion = global::Publisher.AgeQuestion.Lists;
        _ = GameAgeGateManager.Instance;
        Frames(5);
        var question = Scene.Root.GetInChildren<OstrixPrivacyPolicy>()!;
        question.Object.All<AgeChoice>().Single(place => place.Object.GetInChildren<Text>()!.Value == choice).Get<Button>()!.Click.Invoke();
        question.Confirm();
        Assert.Equal(31, GameAgeGateManager.Instance.playerAge);
    }

    [Theory]
    [InlineData("GooglePlay", "GooglePlay", false, "en")]
    [InlineData("AppStore", "AppStore", true, "zh-CN")]
    [InlineData("", "OPPO", true, "zh-CN")]
    public void The_channel_decides_the_edition(string channel, string code, bool china, string language)
    {
        PublisherLink.Channel = channel;
        _ = OstrixSDKManager.Instance;
        Frames(2);
        Assert.Equal((code, china, language), (OstrixLocalization.channelCode, OstrixLocalization.IsChinaChannel(), Texts.Language));
        // Nobody answers the age question here. The Chinese editions start without it within two
        // frames, while the other one stays at None.
        Assert.Equal(china ? InitStatus.Inited : InitStatus.None, Status);
        Assert.Equal(china ? "本地测试版，无备案号" : "", OstrixLocalization.GetStringWithKey("VERSION_ICP"));
    }

    [Fact]
    public void A_publisher_that_is_not_asked_costs_no_memory()
    {
        StartSdk();
        OstrixPackageImplement.PushNotification("zoo", 1, long.MaxValue / 1_000_000_000, "The cruise is over", "");
        // These frames let one-time allocations of the start pass before the 60 measured ones.
        Frames(600);
        Assert.Equal(0, Garbage(static () => Frames(60)));
    }
}
