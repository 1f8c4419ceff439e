namespace Trovano;

public sealed partial class Player
{
    /// <summary>Metres a second, before the steed's own factors. Sharp turns slow the rider down to minSpeed at most.</summary>
    public float maxSpeed = 27, minSpeed = 17, speed;

    public float _speedScale = 1, speedScaleMax = 2.3f, speedScaleIncreaseRate = 0.0066f;

    /// <summary>By how much the rider is slower than before his last photo or revive. It shrinks until he is as fast again.</summary>
    public float temporarySpeedScaleDecrease;

    /// <summary>How much of the lost speed comes back in a second. The last bit is too little to be noticed, and comes at once.</summary>
    const float CatchesUpBy = 0.07f, Unnoticed = 0.08f;

    public float speedScale => _speedScale - temporarySpeedScaleDecrease;

    public void GradualRestart() => temporarySpeedScaleDecrease = _speedScale - 1;

    void UpdateSpeedScale()
    {
        if (TutorialController.Instance.activeState == eTutorialState.Inactive && state != PlayerState.crashed
            && UIController.Instance.reviveOfferBarRestartObject is not { Shown: true }
            && AnimalCaptureController.Instance.currentState != CaptureState.captured)
        {
            if (_speedScale < speedScaleMax) _speedScale += speedScaleIncreaseRate * Time.Step;
            if (temporarySpeedScaleDecrease > Unnoticed) temporarySpeedScaleDecrease -= CatchesUpBy * Time.Step;
            else if (temporarySpeedScaleDecrease > 0) temporarySpeedScaleDecrease = 0;
        }
        if (PVPManager.IsRacing)
            _speedScale = PVPManager.Instance.buff.GetBuffTimeLeft(PVPBuff.Invincible) > 0 ? 1.5f : 1;
    }

    /// <summary>
    /// The steed's value of an upgrade, or the usual one. It is asked for at each use, because a VIP level can change it during a ride.
    /// </summary>
    float OfSteed(UpgradeKeys key, float usual) => steed.Live?.animalUpgrades?.GetUpgrade(key)?.Value ?? usual;

    /// <summary>Like <see cref="OfSteed"/>, for those upgrades that a VIP level can raise.</summary>
    float OfSteedWithVip(UpgradeKeys key, float usual)
    {
        if (steed.Live?.animalUpgrades?.GetUpgrade(key) is not { } value) return usual;
        VipManager.Instance.animalPropertyController.SetPropertyValue(steed!.animalVariantMeta?.id ?? "", key, value);
        return value.Value;
    }
}
