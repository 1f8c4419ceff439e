using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The window for everything that is sold in the store and needs a closer look: the best piece on a podium, the others below it, how long
/// the offer lasts, and its price. With several offers, the player can turn the pages.
/// </summary>
public sealed class PackWindow : WindowScreen
{
    const float Width = 640, Height = 980, StarSize = 470, ArrowSize = 72, Gap = 8, GoodsGap = 10, WidestPiece = 200,
        WordsHeight = 72, ThirdLine = 28, WaitHeight = 56;

    Func<IReadOnlyList<PackForSale>> source = static () => [];
    IReadOnlyList<PackForSale> packs = [];
    int place;
    GameObject star = null!, words = null!, wait = null!, goods = null!, price = null!, way = null!,
        owned = null!, locked = null!, clock = null!, left = null!, right = null!;
    Text name = null!;

    [Template("Ostrix/Prefabs/UI/PackWindow")]
    static GameObject Build() => Panel<PackWindow>("shopDetails", Hue.Gold, Width, Height, static window =>
    [
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, -20, 580, 580),
        Kit.Box("Star").At(Top, 0, -58, StarSize, StarSize).Is(out window.star),
        Kit.Box("Clock").At(TopLeft, 30, -66, 120, 34).Is(out window.clock),
        Kit.Column("Story", Gap).Wide(Bottom, 176, 0, 20, 20).And<FitSize>().With(
            Kit.Text("Name", "", Theme.Head.At(34)).BestFit().Sized(560, 46).Is(out window.name),
            Kit.Text("Words", "", Theme.Body.At(24), wraps: true).BestFit().Sized(540, WordsHeight).Is(out window.words),
            CountdownText.Build(static () => 0, Theme.Number.At(44)).Sized(400, WaitHeight).Is(out window.wait),
            Kit.Row("Goods", GoodsGap, Centre).Sized(0, PackPiece.Height).Is(out window.goods)),
        PriceButton.Build(static price => price.Object.GetInParents<PackWindow>()!.Pack.Buy(price), isMain: true)
            .At(Bottom, 0, 46, 300, 104).Is(out window.price),
        Kit.Button("Way", Hue.Green, "", style: Theme.Big).Main().At(Bottom, 0, 46, 320, 104).OnClick(window, static w => w.Go()).Is(out window.way),
        Kit.Text("Owned", "", Theme.Title.At(40).On(Hue.Green)).Term("purchased").At(Bottom, 0, 46, 400, 104).Is(out window.owned),
        Kit.Icon("Locked", "lock", 96).At(Bottom, 0, 50).Is(out window.locked),
        Kit.RoundButton("Left", Hue.Blue, "left", ArrowSize).At(Left, -20, 90).OnClick(window, static w => w.Turn(-1)).Is(out window.left),
        Kit.RoundButton("Right", Hue.Blue, "right", ArrowSize).At(Right, 20, 90).OnClick(window, static w => w.Turn(1)).Is(out window.right),
    ]);

    PackForSale Pack => packs[place];

    public void Show(PackForSale pack) => Show(() => [pack]);

    /// <summary>
    /// Opens at the first pack that can be bought. The list is read again when the time of a pack is over; if
    /// nothing is left, the window closes.
    /// </summary>
    public void Show(Func<IReadOnlyList<PackForSale>> all)
    {
        source = all;
        Fill(startAt: static packs => packs.Index().FirstOrDefault(static pack => pack.Item.State == PackState.ForSale).Index);
    }

    void Fill(Func<IReadOnlyList<PackForSale>, int> startAt)
    {
        packs = [.. source().Where(static pack => pack.SecondsLeft is not { } left || left() > 0)];
        if (packs.Count == 0) Close();
        else Turn(startAt(packs) - place);
    }

    void Turn(int step)
    {
        place = Math.Clamp(place + step, 0, packs.Count - 1);
        var best = Pack.Star is { } own ? new PackStar(own) : PackStar.Of(Pack.Goods);
        var piece = best.Piece;
        var animal = piece is { Type: RewardType.Animal } ? AnimalManager.Instance.GetAnimalVariant(piece.GoodsId) : null;
        bool isInSale = Pack.Sale != "";
        Title = isInSale ? Pack.Sale : Pack.Title;
        // A pack with a single thing in it is called after that, and says so only once.
        name.Value = isInSale ? Pack.Title : piece is not null && RewardManager.Instance.Describe(piece) is var called && called != Pack.Title ? called : "";
        words.Get<Text>()!.Value = Pack.Words != "" ? Pack.Words : animal?.Flavour ?? "";
        float more = Pack.Words.Count(static letter => letter == '\n') > 1 ? ThirdLine : 0;
        words.Rect.SetSize(height: WordsHeight + more);
        // Until there is something to buy, the time is what the player has come to see.
        wait.On = Pack.ProductId == "" && Pack.SecondsLeft is not null;
        if (wait.On) (wait.Get<CountdownText>()!.Left, more) = (Pack.SecondsLeft!, more + WaitHeight + Gap);
        star.Refill([Film.Of("Model", StarSize, best.Model, f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, best.Degrees)).At(Centre)]);
        var others = Pack.Goods.Where(reward => isInSale || reward != piece).ToArray();
        float each = Math.Min(WidestPiece, (Width - 40) / Math.Max(1, others.Length) - GoodsGap);
        goods.Refill(others.Select(reward => PackPiece.Build(reward, each)));
        float saved = Save(goods, others.Length > 0) + Save(words, words.Get<Text>()!.Value != "") + Save(name.Object, name.Value != "");
        Object.Find("Panel")!.Rect.SetSize(height: Height + more - saved);
        clock.Refill(Pack.SecondsLeft is { } end && !wait.On ? [Marks.Clock(end).At(Left, 0, 0, 120, 34)] : []);
        ShowPrice();
        (left.On, right.On) = (place > 0, place < packs.Count - 1);
        Pack.Seen?.Invoke();
    }

    /// <summary>Shows or hides a part. Returns how much lower the window is without it.</summary>
    static float Save(GameObject part, bool isThere)
    {
        part.On = isThere;
        return isThere ? 0 : part.Rect.SizeDelta.Y + Gap;
    }

    void ShowPrice()
    {
        (price.On, owned.On, locked.On) =
            (Pack is { State: PackState.ForSale, ProductId: not "" }, Pack.State == PackState.Owned, Pack.State == PackState.Locked);
        way.On = Pack.Way is not null;
        way.Label.Value = Pack.Way is { } go ? Texts.Get(go.Term) : "";
        price.Sells(Pack.ProductId, Pack.Kind);
    }

    void Go()
    {
        if (IsClosing || Pack.Way is not { } go) return;
        Close();
        go.Press();
    }

    /// <summary>While the player is paying, the offer stays: what he has paid for is given even after its time.</summary>
    public override void OnUpdate()
    {
        if (!IsClosing && packs.Count > 0 && Pack.SecondsLeft?.Invoke() <= 0 && !PaymentManager.Instance.InPlayingPurchase) Fill(startAt: _ => place);
    }

    /// <summary>After a purchase the window closes, to make room for the presents.</summary>
    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close);
}
