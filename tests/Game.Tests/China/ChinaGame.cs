using Publisher;

namespace Game.Tests.China;

/// <summary>Tests of the edition for China, beginning at its start page.</summary>
public abstract class ChinaGame : PublisherSdk.SdkGame
{
    /// <summary>A Monday, on which minors may not play at this time.</summary>
    protected static readonly DateTime Monday = new(2026, 6, 1, 9, 0, 0, DateTimeKind.Utc);

    protected static ChinaStartMenuConroller StartPage => Scene.First<ChinaStartMenuConroller>()!;

    protected static void Open(string channel, string? start = null, DateTime? at = null, string? folder = null, bool online = true, bool lesson = false)
    {
        Trovano.Game.Start(new GameOptions
        {
            Scene = "GameScene", Seed = 1, Channel = channel, Start = start, Calendar = at ?? Monday, Save = folder, Lesson = lesson
        });
        SetRules();
        Publisher.Rules.Network = Application.NetworkReachable = online;
        AwaitTheStartPage();
    }

    /// <summary>No films; tests about them turn them on.</summary>
    static void SetRules() => (Publisher.Rules.Videos, Publisher.Rules.Promotions, Publisher.Rules.PlayMoneyAMonth) = (false, [], 10_000);

    protected static void AwaitTheStartPage()
    {
        // The start page of the previous scene may still be shown for a moment.
        int frames = 0;
        PlayUntil(() => (frames = Scene.First<ChinaStartMenuConroller>() is { Object.Shown: true } ? frames + 1 : 0) > 10, atMost: 20);
    }

    /// <summary>Goes through everything between the start button and the game, and returns a list of it.</summary>
    internal static string[] GoIn(int age = 30)
    {
        var doors = new List<string>();
        SetRules();
        AwaitTheStartPage();
        StartPage.StartGame();
        for (int frame = 0; frame < 900 && HudState() is not ("UI_zooOpen" or "UI_characterSelect2"); frame++)
        {
            Loop.Frame();
            if (Scene.First<PrivacyPolicyView>() is { } consent)
            {
                doors.Add("consent");
                consent.OnToggle(true);
                consent.OnAgree();
            }
            else if (Publisher.Windows.Top is AgeWindow question)
            {
                doors.Add("age");
                question.Tell(age);
                if (Publisher.Windows.Top is YoungWindow doubt) doubt.Agree();
            }
            else if (Publisher.Windows.Top is AlertWindow alert)
            {
                doors.Add(alert.Title == Texts.Get("signInTitle") ? "account" : alert.Message);
                alert.Press(0);
            }
            else if (Scene.First<OstrixDialogUI>() is { Object.Shown: true } dialog && OstrixDialogUI.HasAnyDialog())
            {
                doors.Add(dialog.DescTxt.Value);
                dialog.OnConfirmClick();
            }
        }
        return [.. doors];
    }

    /// <summary>The zoo of an adult with enough play money for everything.</summary>
    protected static void Enter(string channel = "XIAOMI", string start = "late")
    {
        Open(channel, start, FirstDay);
        GoIn();
        BadgeManager.Instance.Debug_SkipTutorial();
        AnswerGreetings();
    }

    /// <summary>Buys a product: the player pays, and the store answers.</summary>
    protected static void Buy(string product)
    {
        PaymentManager.Instance.Purchase(product, OfferPackType.None);
        PlayUntil(static () => Publisher.Windows.Top is PurchaseWindow, atMost: 2);
        ((PurchaseWindow)Publisher.Windows.Top!).Pay();
        PlayUntil(() => Publisher.Store.Orders.All(static order => order.Delivered is not null), atMost: 20);
    }

    /// <summary>Closes everything that shows what was won.</summary>
    protected static void CloseAll()
    {
        for (int i = 0; i < 300; i++)
        {
            CloseOne();
            Loop.Frame();
        }
    }

    protected static int Coins => EconomyManager.Instance.CurrentMoney;
}
