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

    /// <summary>In metres a second.</summary>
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

    // The visible body, and the place on its back where the rider sits.
    public GameObject? model, playerJoint;
    public Vector3 playerJointOffset;
    public Animator? anim;

    /// <summary>The rider's animations for this species. Null if he sits as usual.</summary>
    public AnimatorController? ridingOverrideController;

    public Collider? boxCollider;

    /// <summary>A collider just ahead of a ridden animal. What it touches is smashed, or ends the ride.</summary>
    public Collider? frontCollider;

    public HurlstormAI? hurlstormAI;
    public ZooAnimal? zooAnimal;

    /// <summary>Decides how heavy its footsteps sound.</summary>
    public int weight = 10;

    /// <summary>Points that it gives towards its species' hats, and in breeding.</summary>
    public int AnimalExpValue = 1;

    /// <summary>Whether predators can eat it.</summary>
    public bool edible;

    public bool isBreedingMatch, isSpawningAndRidden, autoaimIgnoreMovement, isCrossPromoGP, preventRecycleOnExitScreen;
    public string linkGP = "";

    /// <summary>True for an animal of a recorded race. It only repeats what it did then.</summary>
    public bool isPvpAnimal;

    public UpgradeContainer? animalUpgrades
    {
        get
        {
            if (animalVariantMeta is null) Log.Error("AnimalVariantMeta is null");
            return animalVariantMeta?.animalUpgrades;
        }
    }

    /// <summary>The value of an upgrade of its species, or the given one if it belongs to no species.</summary>
    protected float Learned(UpgradeKeys key, float otherwise = 0) => animalVariantMeta?.animalUpgrades?.GetUpgrade(key)?.Value ?? otherwise;

    /// <summary>Like <see cref="Learned"/>, for upgrades that a VIP level can raise.</summary>
    protected float LearnedByVip(UpgradeKeys key, float otherwise = 0)
    {
        if (animalVariantMeta?.animalUpgrades?.GetUpgrade(key) is not { } value) return otherwise;
        VipManager.Instance.animalPropertyController.SetPropertyValue(animalVariantMeta.id, key, value);
        return value.Value;
    }

    protected GenusName Genus => animalVariantMeta?.genusName ?? GenusName.none;
    protected bool IsSteed => Player.Instance.steed == this;

    /// <summary>Drops coins. The amount is a share of what a crate is worth.</summary>
    public void DropCoins(float coins, Vector3 at)
    {
        if (coins > 0) CoinEffectsManager.Instance.SpawnCurrency(coins, at, "animal" + Genus, isFromAnimal: true);
    }

    /// <summary>Like <see cref="DropCoins"/>, but only half of the times.</summary>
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

    // Overridden by species. The game calls these on every animal.
    public virtual void SpawnerPostInit() { }
    public virtual void SlowedBehindAnimal(Animal animal) { }
    protected virtual void OnUpdateSpecialEvent() { }
    protected virtual void OnUpdateSpeedBasePlayer() { }

    /// <summary>The steed's own way to jump. Only called if <see cref="hasJumpOverride"/> is set.</summary>
    public virtual void JumpOverride(float angle) { }
    public virtual float JumpAngleOverride(float angle) => angle;
    public bool hasJumpOverride;

    /// <summary>How much higher, faster and with how much larger a lasso the rider jumps off this animal.</summary>
    public float playerJumpHeightMultiplier = 1, playerJumpSpeedMultiplier = 1, playerLassooBoostMultiplier = 1;
}
