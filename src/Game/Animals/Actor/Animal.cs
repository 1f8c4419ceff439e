namespace Trovano;

/// <summary>
/// An animal of the run. It gallops with its herd until the rider lands on it; then he steers, it grows angry, and at last
/// it bucks. Species are classes of their own, which replace what they do differently. What it does in each frame begins in
/// Animal.Frame.cs.
/// </summary>
[Order(-40)]
public partial class Animal : Component
{
    AnimalState _state;
    float _speed;

    public AnimalState state
    {
        get => _state;
        set
        {
            _state = value;
            if (PVPManager.InstanceExists()) PVPManager.Instance.RecordUpdateAnimal(this, forceNew: true);
        }
    }

    /// <summary>In metres a second, ahead.</summary>
    public float speed
    {
        get => _speed;
        set
        {
            if (_speed == value) return;
            _speed = value;
            if (PVPManager.InstanceExists()) PVPManager.Instance.RecordUpdateAnimal(this, forceNew: false);
        }
    }

    /// <summary>Which skin of which species it is.</summary>
    public AnimalVariantMetaBase? animalVariantMeta;

    // Its parts.
    public GameObject? model, playerJoint;
    public Vector3 playerJointOffset;
    public Animator? anim;

    /// <summary>How the rider moves on its back.</summary>
    public AnimatorController? ridingOverrideController;

    public Collider? boxCollider;

    /// <summary>Pushed ahead of a ridden animal: what it touches decides the ride.</summary>
    public Collider? frontCollider;

    public HurlstormAI? hurlstormAI;
    public ZooAnimal? zooAnimal;

    /// <summary>Footsteps sound by it.</summary>
    public int weight = 10;

    /// <summary>What it is worth to hats and to breeding.</summary>
    public int AnimalExpValue = 1;

    /// <summary>Predators may have it.</summary>
    public bool edible;

    public bool isBreedingMatch, isSpawningAndRidden, autoaimIgnoreMovement, isCrossPromoGP, preventRecycleOnExitScreen;
    public string linkGP = "";

    /// <summary>A ghost of a recorded race: it only moves as it once did.</summary>
    public bool isPvpAnimal;

    public UpgradeContainer? animalUpgrades
    {
        get
        {
            if (animalVariantMeta is null) Log.Error("AnimalVariantMeta is null");
            return animalVariantMeta?.animalUpgrades;
        }
    }

    /// <summary>What its species has learned; the number's usual value if it belongs to none.</summary>
    protected float Learned(UpgradeKeys key, float otherwise = 0) => animalVariantMeta?.animalUpgrades?.GetUpgrade(key)?.Value ?? otherwise;

    /// <summary>The same for what the VIP level may replace.</summary>
    protected float LearnedByVip(UpgradeKeys key, float otherwise = 0)
    {
        if (animalVariantMeta?.animalUpgrades?.GetUpgrade(key) is not { } value) return otherwise;
        VipManager.Instance.animalPropertyController.SetPropertyValue(animalVariantMeta.id, key, value);
        return value.Value;
    }

    protected GenusName Genus => animalVariantMeta?.genusName ?? GenusName.none;
    protected bool IsSteed => Player.Instance.steed == this;

    /// <summary>In parts of what a crate is worth.</summary>
    public void DropCoins(float coins, Vector3 at)
    {
        if (coins > 0) CoinEffectsManager.Instance.SpawnCurrency(coins, at, "animal" + Genus, isFromAnimal: true);
    }

    /// <summary>The same, every other time.</summary>
    protected void PerhapsDropCoins(float coins, Vector3 at)
    {
        if (coins > 0 && World.Dice.Range(0, 10) >= 5) DropCoins(coins, at);
    }

    public float GetCurrentSpeed() => speed;
    public virtual bool IsFlyer() => false;

    protected void Bark(int probability)
    {
        if (animalVariantMeta is { } skin) AudioGlobal.Bark(Object, skin.genusName, skin.id, probability, isSad: false, isBaby: false);
    }

    // For species; the game calls them on every animal.
    public virtual void SpawnerPostInit() { }
    public virtual void SlowedBehindAnimal(Animal animal) { }
    protected virtual void OnUpdateSpecialEvent() { }
    protected virtual void OnUpdateSpeedBasePlayer() { }

    /// <summary>For jumps that are the steed's own; only asked with <see cref="hasJumpOverride"/>.</summary>
    public virtual void JumpOverride(float angle) { }
    public virtual float JumpAngleOverride(float angle) => angle;
    public bool hasJumpOverride;

    /// <summary>What the rider's jump and lasso gain on its back.</summary>
    public float playerJumpHeightMultiplier = 1, playerJumpSpeedMultiplier = 1, playerLassooBoostMultiplier = 1;
}
