/*
 * Sells one kind of boost for coins or for a film. BoostEventManager.ShowPurchasePanel opens the
 * window and hands it the boost through InitData; until then data is null and neither button gives
 * anything. Change keeps the amount, its label and the price in step, while OnUpdate decides
 * whether the film is on offer. A successful purchase of either kind ends in Done, which leads
 * back to the choice in BoostMainUI.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window in which the player gets more of one boost, for coins or for a film.</summary>
sealed class BoostBuyBuffUI : WindowScreen
{
    const int MostAtOnce = 99;

    Image buffIcon1 = null!;
    Text buffDescText = null!, coinBuyBuffCount = null!;
    GameObject minusButton = null!, coinButton = null!, adButton = null!;
    BoostBuff? data;
    int needBuffCountByCoin = 1;

    [Template("Ostrix/Prefabs/UI/BoostEvent/BoostBuyBuffUI")]
    static GameObject Build() => Panel<BoostBuyBuffUI>("boostMore", Hue.Orange, 600, 720, static ui =>
    [
        Kit.Showcase(Hue.Violet, 230, Kit.Icon("Icon", "", 180).At(Centre).Is(out ui.buffIcon1)),
        Kit.Text("Words", "", Theme.Head.At(29), wraps: true).BestFit().Wide(Top, -312, 84, 40, 40).Is(out ui.buffDescText),
        Kit.RoundButton("Minus", Hue.Blue, "minus", 76).At(Top, -130, -408).OnClick(ui, static u => u.Change(-1)).Is(out ui.minusButton),
        Kit.Text("Count", "1", Theme.Big.At(52)).At(Top, 0, -412, 150, 68).Is(out ui.coinBuyBuffCount),
        Kit.RoundButton("Plus", Hue.Blue, "plus", 76).At(Top, 130, -408).OnClick(ui, static u => u.Change(1)),
        FilmButton.Build("Film", style: Theme.Label.At(32), tells: true).At(Bottom, -136, 36, 240, 104)
            .OnClick(ui, static u => u.AdButtonOnClick()).Is(out ui.adButton),
        Kit.Button("Coins", Hue.Green, "", "coin", style: Theme.Label.At(34)).Main().Spends().At(Bottom, 136, 36, 240, 104)
            .OnClick(ui, static u => u.CoinBuyButtonOnClick()).Is(out ui.coinButton),
    ]);

    /// <summary>
    /// Change(0) keeps the amount but writes the label, the price and the state of the minus
    /// button, which Build leaves without values of this boost. The films left are written only
    /// here, which is enough because the window closes after a film.
    /// </summary>
    public void InitData(BoostBuff buff)
    {
        data = buff;
        LuckyWheel.Show(buffIcon1, buff.Row);
        buffDescText.Value = buff.Row.InfoText;
        adButton.Label.Value = $"x1 ({buff.FilmsLeft})";
        Change(0);
    }

    /// <summary>
    /// A film may become ready or run out while the window is open, so this is asked again and
    /// again, but the layout is touched only when the answer changes. Without a film the coin
    /// button moves from 136 to the middle.
    /// </summary>
    public override void OnUpdate()
    {
        bool hasFilm = data is { FilmsLeft: > 0 } && AdManager.Instance.IsVideoAdReady();
        if (hasFilm == adButton.On) return;
        adButton.On = hasFilm;
        coinButton.At(Bottom, hasFilm ? 136 : 0, 36, 240, 104);
    }

    /// <summary>
    /// The amount stays from 1 to 99: minus at 1 leaves 1, plus at 99 leaves 99. At a price of 500,
    /// an amount of 3 costs 1500.
    /// </summary>
    void Change(int by)
    {
        needBuffCountByCoin = Math.Clamp(needBuffCountByCoin + by, 1, MostAtOnce);
        coinBuyBuffCount.Value = $"x{needBuffCountByCoin}";
        coinButton.Costs(BoostBuff.Price * needBuffCountByCoin);
        minusButton.Get<Button>()!.Interactable = needBuffCountByCoin > 1;
    }

    void CoinBuyButtonOnClick()
    {
        // If the payment fails, the window stays open with the same amount, so the player can
        // lower it and try again.
        if (data?.Buy(needBuffCountByCoin) == true) Done();
    }

    void AdButtonOnClick() => AdManager.Instance.GiveForVideo("boost", () =>
    {
        data?.TakeForAFilm();
        Done();
    });

    /// <summary>Closes the window and clears the player's choice of a boost.</summary>
    void Done()
    {
        Close();
        BoostEventManager.Instance.RefreshBuffSelectUnselectState(null);
        // Comes last, so that the cards are drawn with the new count and without the old choice.
        Scene.First<BoostMainUI>()?.Refresh();
    }
}
