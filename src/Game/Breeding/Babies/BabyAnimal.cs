namespace Trovano;

/// <summary>A baby animal. In the zoo it follows its parent, and on a run the rider, whom it helps with its upgrades.</summary>
public sealed partial class BabyAnimal : Component
{
    const float ZooBarkSeconds = 13, GameBarkSeconds = 9;
    const int ZooBarkPercent = 10, GameBarkPercent = 20;

    public AnimalVariantMetaBase? animalVariantMeta;
    public ZooEnclosureSection? parentEnclosure;

    /// <summary>Its upgrades while it comes along on a run.</summary>
    public UpgradeValueModifier[] upgradeModifiers = [];

    public UpgradeContainer babyUpgrades { get; } = new();

    /// <summary>Only flying species have the second model, with its wings spread.</summary>
    public GameObject? regularAnimalModel, flyingAnimalModel;

    public HopType hopTypeGame = HopType.GameDefault, hopTypeZoo = HopType.ZooDefault;

    Vector3 defaultScale = Vector3.One, targetPosition, currentPosition;
    float hopCounter, barkTimer = 6.5f;
    bool movesLegs;

    public override void OnCreate()
    {
        defaultScale = Object.LocalScale;
        babyUpgrades.Clear();
        foreach (var modifier in upgradeModifiers) babyUpgrades.ApplyModifier(modifier);
    }

    public override void OnUpdate()
    {
        switch (GM.Instance.gameState)
        {
            case GameState.Game:
                FollowInGame();
                BarkInGame();
                break;
            case GameState.Zoo:
                FollowInZoo();
                BarkInZoo();
                break;
            case GameState.Paused:
                FollowInGame();
                break;
        }
    }

    public bool HasFlyingModel() => flyingAnimalModel is not null;

    public void SwitchFlyingModel(bool inGame)
    {
        if (regularAnimalModel is null)
        {
            Log.Error($"{animalVariantMeta?.id} has no regular animal assigned");
            return;
        }
        bool flies = inGame && HasFlyingModel();
        regularAnimalModel.On = !flies;
        flyingAnimalModel?.On = flies;
    }

    static Hop HopOf(HopType type) => HopManager.Instance.hop[(int)type];

    /// <summary>Goes on with the current hop. Returns true when the baby lands.</summary>
    bool Hop(Hop hop)
    {
        hopCounter += hop.speed * Time.Step;
        if (hopCounter <= 1) return false;
        hopCounter = 0;
        return true;
    }

    /// <summary>Moves the legs for as long as the baby gets ahead.</summary>
    void MoveLegs(Hop? hop)
    {
        if (regularAnimalModel?.Get<Animator>() is not { } moves || movesLegs == hop is not null) return;
        movesLegs = hop is not null;
        if (hop is not null) moves.SetFloat("walkAnimScale", hop.speed);
        moves.ResetTrigger(movesLegs ? "isResetIdle" : "isWalking");
        moves.SetTrigger(movesLegs ? "isWalking" : "isResetIdle");
    }

    void Bark(int percent)
    {
        if (animalVariantMeta is { } variant) AudioGlobal.Bark(Object, variant.genusName, variant.id, percent, isSad: false, isBaby: true);
    }

    void BarkInZoo()
    {
        barkTimer -= Time.Step;
        if (barkTimer >= 0) return;
        Bark(ZooBarkPercent);
        barkTimer = ZooBarkSeconds;
    }

    void BarkInGame()
    {
        barkTimer -= Time.Step;
        if (barkTimer >= 0) return;
        if (Player.Instance.IsUnderWay) Bark(GameBarkPercent);
        barkTimer = GameBarkSeconds;
    }
}
