namespace Trovano;

/// <summary>
/// Something on the track that a ridden animal collects by running through it. This class is a crate of coins; its subclasses give other
/// things.
/// </summary>
public class Pickup : Component
{
    const float ForgottenBehind = 150;

    public bool pickedUp;

    /// <summary>A soft disc on the ground, for a picture without real shadows.</summary>
    public GameObject? shadow;

    public EffectsEvent? collectEffect;

    protected static ZooAirshipUpgradeControllerBase? Airship => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController();

    public override void OnEnable()
    {
        pickedUp = false;
        shadow?.On = !Quality.DrawsShadows;
    }

    public override void OnUpdate()
    {
        if (Position.Z < Player.Instance.Position.Z - ForgottenBehind) Object.On = false;
    }

    public virtual void Collect()
    {
        if (Airship is null) return;
        Pay(Worth());
    }

    public virtual bool Available() => true;

    /// <summary>How much more the ridden species finds in a crate. A VIP level may raise that further.</summary>
    protected static float SteedsShare(bool askVip)
    {
        if (Player.Instance.steed.Live is not { } steed || steed.animalUpgrades?.GetUpgrade(UpgradeKeys.crateValueMultiplier) is not { } share) return 1;
        if (askVip) VipManager.Instance.animalPropertyController.SetPropertyValue(steed.animalVariantMeta?.id ?? "", UpgradeKeys.crateValueMultiplier, share);
        return share.Value;
    }

    /// <summary>
    /// The newest world of the first airship decides what a crate is worth, in whichever world it lies. The space airship counts its own
    /// worlds from 0, so its crates would stay at five coins for ever.
    /// </summary>
    internal static int NewestWorld => ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)?.LastUnlockedAreaIdx ?? 0;

    static int Worth()
    {
        float helpers = UpgradeManager.Companion(UpgradeKeys.babyCrateValueMultiplier)
            * UpgradeManager.Global(UpgradeKeys.babyGlobalCrateValueMultiplier);
        return Coins(SteedsShare(askVip: true) * EconomyManager.Instance.GetCrateValue(NewestWorld) * helpers,
            BuffManager.Instance.GetBuffData(BuffType.MoreGold)?.param ?? 0);
    }

    /// <summary>Rounds to whole coins, before and after the bonus. A half goes to the even number.</summary>
    public static int Coins(float worth, int bonusPercent)
    {
        float coins = MathF.Round(worth);
        return (int)MathF.Round(coins + coins * bonusPercent / 100);
    }

    protected void Pay(int coins)
    {
        pickedUp = true;
        CoinEffectsManager.Instance.SpawnCurrency(coins, Position, "crate", false);
        Sparkle();
        Object.On = false;
        Deeds.SmashedACrate(this);
    }

    protected void Sparkle()
    {
        const float above = 0.5f;
        collectEffect.Live?.AppearAt(Position + new Vector3(0, above, 0));
    }
}
