namespace Trovano;

public sealed partial class Player
{
    /// <summary>Metres a second before the steed's own factors. Sharp turns brake down to the least.</summary>
    public float maxSpeed = 27, minSpeed = 17, speed;

    public float _speedScale = 1, speedScaleMax = 2.3f, speedScaleIncreaseRate = 0.0066f;

    /// <summary>After a catch or a revive the run begins gently again, and then catches up.</summary>
    public float temporarySpeedScaleDecrease;

    /// <summary>By how much it catches up in a second. The last bit is too little to be noticed, and comes at once.</summary>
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

    /// <summary>Upgraded numbers are asked for at each use: a baby that joins, or a VIP level, changes them at once.</summary>
    float OfSteed(UpgradeKeys key, float usual) => steed.Live?.animalUpgrades?.GetUpgrade(key)?.Value ?? usual;

    /// <summary>The VIP level has the last word about some of them.</summary>
    float OfSteedWithVip(UpgradeKeys key, float usual)
    {
        if (steed.Live?.animalUpgrades?.GetUpgrade(key) is not { } value) return usual;
        VipManager.Instance.animalPropertyController.SetPropertyValue(steed!.animalVariantMeta?.id ?? "", key, value);
        return value.Value;
    }
}
