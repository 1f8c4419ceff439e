namespace Trovano;

/// <summary>On the big button below a photo: when it appears, the player may be asked how he likes the game.</summary>
sealed class GoodMoment : Component
{
    public override void OnEnable() => RateManager.Existing?.OnPhotoShown();
}
