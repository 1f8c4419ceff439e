namespace Trovano;

/// <summary>On the button of the bird that picks up who has fallen: it tells when a membership does so too.</summary>
public sealed class SubscribeReviveEffectUI : Component
{
    public override void OnEnable()
    {
        bool byCard = SubscribeManager.Instance.IsSupportAddValueByType(SubscribePlusType.ReviveEveryGame);
        Object.Find("Face/Icon")!.Get<Image>()!.Sprite = byCard ? "card" : "heart";
        Object.Sub.Term = byCard ? "reviveByCard" : "reviveByBird";
    }
}
