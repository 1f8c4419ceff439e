using Publisher;

namespace Game.Tests.PublisherSdk;

/// <summary>Tests with the publisher's SDK, started until adverts, store and account answer.</summary>
public abstract class SdkGame : FreshGame
{
    protected static LocalPublisher Publisher => PublisherLink.Publisher;

    protected static T Window<T>() where T : Window => Assert.IsType<T>(Publisher.Windows.Top);

    /// <summary>Answers the question for the age and waits until the adverts are loaded.</summary>
    protected static void StartSdk(int age = 30)
    {
        _ = GameAgeGateManager.Instance;
        _ = OstrixSDKManager.Instance;
        Frames(2);
        if (Scene.Root.GetInChildren<OstrixPrivacyPolicy>() is { } question)
        {
            question.Object.GetInChildren<Slider>()!.Value = age;
            question.Confirm();
        }
        Frames(60);
    }

    /// <summary>Everything that was reported so far, each with its name and properties: `Guide_Touch_Run {"default":"1"}`.</summary>
    protected static string[] Reported(string kind = "event") =>
    [
        .. from line in (Publisher.Disk.Read(Analytics.File) ?? "").Split('\n')
           let report = Json.Object(line)
           where report?.ContainsKey(kind) == true
           select $"{report.Text(kind)} {report.Text("values")}",
    ];
}
