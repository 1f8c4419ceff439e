namespace Trovano;

/// <summary>The shop's page of weekly cards, for as long as they have no stage of their own.</summary>
public sealed class SubscribeView : Component
{
    static SubscribeManager Cards => SubscribeManager.Instance;

    /// <summary>Those with a star wait for the stage.</summary>
    static IEnumerable<SubscribeModel> Sold => Cards.GetSubscribeList().Where(static card => !card.IsNeedNewUi);

    public static bool IsOpen => SubscribeManager.IsSubscribeUIButtonEnabled() && Cards.subscribeFunctionSwitch.IsSupportSubscribe()
        && !Cards.subscribeFunctionSwitch.IsOpenSubscribeNewUI() && Sold.Any();

    public override void OnEnable() => Object.Refill(Sold.Select(SubscribeItemView.Build));
}
