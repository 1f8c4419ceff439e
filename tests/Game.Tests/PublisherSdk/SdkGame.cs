using Publisher;

namespace Game.Tests.PublisherSdk;

/// <summary>A game with its publisher, up to the moment when adverts, shop and account answer.</summary>
public abstract class SdkGame : FreshGame
{
    protected static LocalPublisher Publisher => PublisherLink.Publisher;

    protected static T Window<T>() where T : Window => Assert.IsType<T>(Publisher.Windows.Top);

    /// <summary>Tells the age and waits until the adverts are loaded.</summary>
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

    /// <summary>What was reported so far, each as its name and its properties: `Guide_Touch_Run {"default":"1"}`.</summary>
    protected static string[] Reported(string kind = "event") =>
    [
        .. from line in (Publisher.Disk.Read(Analytics.File) ?? "").Split('\n')
           let report = Json.Object(line)
           where report?.ContainsKey(kind) == true
           select $"{report.Text(kind)} {report.Text("values")}",
    ];
}
