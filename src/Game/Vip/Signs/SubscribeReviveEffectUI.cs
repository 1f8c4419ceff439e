namespace Trovano;

/// <summary>Changes the button of the revive bird if it is a membership that saves the player, and not the bird.</summary>
public sealed class SubscribeReviveEffectUI : Component
{
    public override void OnEnable()
    {
        bool byCard = SubscribeManager.Instance.IsSupportAddValueByType(SubscribePlusType.ReviveEveryGame);
        Object.Find("Face/Icon")!.Get<Image>()!.Sprite = byCard ? "card" : "heart";
        Object.Sub.Term = byCard ? "reviveByCard" : "reviveByBird";
    }
}
