/*
 * Shows a card for each boost in BoostEventManager.buffListData. The choice itself lives in the
 * manager and not here, so whoever changes it or a count has to call Refresh afterwards. A tap on
 * a card goes to Choose, which either toggles the choice or opens the purchase window. The ride
 * button hands over to StartGame, which closes this window and starts the ride with the choice.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The choice of a boost before a ride. None is chosen at first, so a player who wants none just goes on.</summary>
sealed class BoostMainUI : WindowScreen
{
    const float Width = 184, Height = 236;

    GameObject items = null!;
    Text buffDesText = null!;

    static BoostEventManager Boosts => BoostEventManager.Instance;

    [Template("Ostrix/Prefabs/UI/BoostEvent/BoostMainUI")]
    static GameObject Build() => Panel<BoostMainUI>("boostTitle", Hue.Orange, 660, 620, static ui =>
    [
        Kit.Row("Items", 14, Centre).Wide(Top, -80, Height, 30, 30).Is(out ui.items),
        Kit.Text("Words", "", Theme.Head.At(30), wraps: true).BestFit().Wide(Top, -336, 92, 44, 44).Is(out ui.buffDesText),
        Kit.RoundButton("Rules", Hue.Pale, "question", 84).At(Bottom, -236, 52).OnClick(static () => Boosts.ShowRules()),
        Kit.Button("RideOn", Hue.Green, "", style: Theme.Big.At(46)).Main().OnlyOnceSeen().Term("play").At(Bottom, 0, 38, 320, 116)
            .OnClick(static () => Boosts.StartGame()),
    ]);

    public override void OnStart() => Refresh();

    /// <summary>Forgets the choice if the player closes the window without riding.</summary>
    public override void Close()
    {
        // StartGame closes the window and then puts the choice back. Without this check, another
        // call during the closing would wipe that choice, and the ride would begin without a
        // boost.
        if (IsClosing) return;
        Boosts.RefreshBuffSelectUnselectState(null);
        base.Close();
    }

    public void Refresh()
    {
        // The cards are built anew, because the gold colour, the tick and the count are set only
        // while a card is built.
        items.Refill(Boosts.buffListData.Select(Item));
        buffDesText.Value = Boosts.currentSelectBuffData?.Row.EffectText ?? Texts.Get("boostNone");
    }

    /// <summary>
    /// The card is named after the boost's id, and TakeABoost finds it by that name. A boost that
    /// the player has shows its count, such as x3; one that he lacks shows a plus.
    /// </summary>
    GameObject Item(BoostBuff buff)
    {
        bool isChosen = buff == Boosts.currentSelectBuffData;
        return Kit.Panel(buff.Row.buffId, Look.Card, isChosen ? Hue.Gold : null, 28).Sized(Width, Height).And<PressedSmaller>().And<Button>().With(
            Kit.Icon("Icon", "", 132).At(Top, 0, -20).Set<Image>(i => LuckyWheel.Show(i, buff.Row)),
            buff.Count > 0 ? Kit.Text("Count", $"x{buff.Count}", Theme.Big.At(36)).Wide(Bottom, 16, 50, 10, 10)
                : Kit.Panel("Add", Look.Disc, Hue.Green).At(Bottom, 0, 16, 56, 56).With(Kit.Icon("Plus", "plus", 36).At(Centre)),
            isChosen ? Kit.Tick(size: 56).At(TopRight, 8, 8) : null).OnClick(this, ui => ui.Choose(buff));
    }

    void Choose(BoostBuff buff)
    {
        // A boost that the player lacks can't be chosen, only bought. The earlier choice stays
        // until something is bought.
        if (buff.Count < 1)
        {
            Boosts.ShowPurchasePanel(buff);
            return;
        }
        // A second tap on the chosen card gives null, so the player can go back to riding without
        // a boost.
        Boosts.RefreshBuffSelectUnselectState(buff == Boosts.currentSelectBuffData ? null : buff);
        AudioGlobal.UIClick();
        Refresh();
    }
}
