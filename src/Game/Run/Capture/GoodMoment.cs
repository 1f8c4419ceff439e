namespace Trovano;

/// <summary>Sits on the big button below a photo. When the button appears, the player may be asked how he likes the game.</summary>
sealed class GoodMoment : Component
{
    public override void OnEnable() => RateManager.Existing?.OnPhotoShown();
}
