using static Engine.Anchor;

namespace Trovano;

/// <summary>The price of a week's membership. Once that is paid for, the time that is left is shown instead.</summary>
public sealed class WeekPrice : Component
{
    GameObject price = null!, running = null!;
    SubscribeModel? card;
    float height;

    public ShopRefresh Shop => price.Get<ShopRefresh>()!;

    /// <param name="isMain">True if this is the most important button of its screen.</param>
    public static GameObject Build(float height, bool isMain = false)
    {
        var root = Kit.Box("Week");
        var week = root.Add<WeekPrice>(w => w.height = height);
        return root.With(
            PriceButton.Build(isMain: isMain).Fill().Is(out week.price),
            Kit.Box("Running").Wide(Centre, 0, height * 0.75f, 0, 0).Hidden().Is(out week.running));
    }

    public override void OnCreate()
    {
        var left = Marks.Wait(() => card is null ? 0 : SubscribeManager.Instance.SecondsLeft(card)).Fill();
        left.Find("Text")!.Fill(height * 0.66f, 0, height * 0.16f, 0).Set<Text>(t => t.Style = t.Style.At(height * 0.36f));
        running.Refill([left, Kit.Tick("Bought", height * 0.55f).At(Left, height * 0.1f)]);
    }

    /// <summary>What a week costs and when it ends, and how much play money the player has left.</summary>
    public static string InWords(string price) => Texts.Format("Subscribe3DayFreeNote", price, PlayMoneyNote.InWords(OstrixPackage.MoneyLeft));

    public void Show(SubscribeModel model)
    {
        card = model;
        price.Sells(model.Id);
        OnUpdate();
    }

    public override void OnUpdate()
    {
        if (card is null) return;
        bool isPaid = SubscribeManager.IsPaidFor(card);
        (price.On, running.On) = (!isPaid, isPaid);
    }
}
