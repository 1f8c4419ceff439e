/*
 * Build lays out the card and fills the fields that OnStart and the help button use later. OnStart
 * then hands the model to the price, whose refreshes also supply the words of the note.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A membership in the shop: its name, everything that it gives, and its price.</summary>
public sealed class SubscribeItemView : Component
{
    const float Height = 570, Side = 22;

    Text note = null!;
    WeekPrice price = null!;
    SubscribeModel _model = null!;

    public static GameObject Build(SubscribeModel model)
    {
        var card = Kit.Panel(model.Id, Look.Card).Sized(0, Height);
        var item = card.Add<SubscribeItemView>();
        // Set on the component because the click handler and OnStart are given no model of their
        // own and read it from here.
        item._model = model;
        return card.With(
            Kit.Text("Title", Texts.Get(model.TitleKey), Theme.Head.At(38)).BestFit().Wide(Top, -16, 48, Side, Side),
            Kit.Column("Rewards", 12).Wide(Top, -76, SubsribeRewardUI.Room, Side, Side).With([.. SubsribeRewardUI.Rows(model)]),
            Kit.Text("Note", "", Theme.Body.At(22), wraps: true).BestFit().Wide(Bottom, 136, 62, Side, Side).Is(out item.note),
            Kit.RoundButton("Help", Hue.Blue, "info", 84).At(BottomLeft, Side, 26).OnClick(item, static i => SubscribeManager.Instance.ShowDetails(i._model)),
            WeekPrice.Build(96).At(Bottom, 0, 24, 320, 96).Is(out item.price));
    }

    public override void OnStart()
    {
        // Subscribed before Show, so that a refresh raised during that call also reaches the note,
        // which is empty until then.
        price.Shop.OnProductRefresh += (_, shown) => note.Value = WeekPrice.InWords(shown);
        price.Show(_model);
    }
}
