namespace Trovano;

/// <summary>The shop's page of memberships. It is only used as long as they have no page of their own.</summary>
public sealed class SubscribeView : Component
{
    static SubscribeManager Cards => SubscribeManager.Instance;

    /// <summary>Memberships with an animal are only sold on their own page.</summary>
    static IEnumerable<SubscribeModel> Sold => Cards.GetSubscribeList().Where(static card => !card.IsNeedNewUi);

    public static bool IsOpen => SubscribeManager.IsSubscribeUIButtonEnabled() && Cards.subscribeFunctionSwitch.IsSupportSubscribe()
        && !Cards.subscribeFunctionSwitch.IsOpenSubscribeNewUI() && Sold.Any();

    public override void OnEnable() => Object.Refill(Sold.Select(SubscribeItemView.Build));
}
