using Publisher;

namespace Game.Tests.China;

/// <summary>The zoo of a grown-up in the edition for China.</summary>
public abstract class ChinaGame : FreshGame
{
    protected static LocalPublisher Publisher => PublisherLink.Publisher;

    protected static void Enter(string channel = "XIAOMI", string start = "late")
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Channel = channel, Start = start, Calendar = FirstDay });
        GoIn();
        BadgeManager.Instance.Debug_SkipTutorial();
        AnswerGreetings();
    }

    /// <summary>Signs in, tells the age if somebody wants to know it, and goes to the zoo.</summary>
    internal static void GoIn()
    {
        (Publisher.Rules.Videos, Publisher.Rules.Promotions, Publisher.Rules.PlayMoneyAMonth) = (false, [], 10_000);
        AwaitTheTitle();
        LoginManager.Instance.Login(null);
        Frames(10);
        TouchToStart();
        Frames(10);
        (Publisher.Windows.Top as AgeWindow)?.Tell(30);
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
    }

    /// <summary>The player pays, and the store answers.</summary>
    protected static void Buy(string product)
    {
        PaymentManager.Instance.Purchase(product, OfferPackType.None);
        PlayUntil(static () => Publisher.Windows.Top is PurchaseWindow, atMost: 2);
        ((PurchaseWindow)Publisher.Windows.Top!).Pay();
        PlayUntil(() => Publisher.Store.Orders.All(static order => order.Delivered is not null), atMost: 20);
    }

    /// <summary>Looks at all that has been won, and closes it.</summary>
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
