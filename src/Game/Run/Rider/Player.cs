namespace Trovano;

/// <summary>
/// The rider. The player steers the ridden animal with drags and jumps off when he lifts the finger; when the finger comes down again, the
/// lasso is thrown and the rider lands on the next animal. What he does in each frame begins in Player.Frame.cs.
/// </summary>
[Order(-50)]
public sealed partial class Player : Singleton<Player>
{
    PlayerState _state = PlayerState.waitingForStart;
    float _yVelocity, _jumpSpeed;

    public PlayerState state
    {
        get => _state;
        set
        {
            if (_state == value) return;
            _state = value;
            PVPManager.Instance.RecordUpdatePlayer(true);
        }
    }

    /// <summary>On an animal, or in the air between two.</summary>
    public bool IsUnderWay => state is PlayerState.riding or PlayerState.flying or PlayerState.landing;

    /// <summary>The steed has run over an edge, and in a moment the ride is over. Whoever has jumped off before does not fall with it.</summary>
    public bool IsFalling => state is not (PlayerState.flying or PlayerState.landing) && steed.Live is { state: AnimalState.falling };

    public Animal? steed;
    public LandingRange? landingRange;
    public Rope? rope;
    public BabyAnimal? babyAnimal;

    /// <summary>The animal on which the rider is about to land.</summary>
    public Animal? target;

    // The last of each kind in this run, for missions and for species whose abilities depend on it.
    public Animal? lastAnimalRidden, lastAnimalSmashed, lastAnimalEaten;
    public Obstacle? lastObstacleSmashed, lastObstacleJumped;

    /// <summary>While a wombat is coming to the surface the rider cannot jump.</summary>
    public bool wombatCapturing;

    public float yVelocity { get => _yVelocity; set { _yVelocity = value; PVPManager.Instance.RecordUpdatePlayer(false); } }
    public float jumpSpeed { get => _jumpSpeed; set { _jumpSpeed = value; PVPManager.Instance.RecordUpdatePlayer(false); } }

    public Animator? anim;
    public AnimatorController? defaultController;
    public GameObject? model, offset, hipsTransform, blobShadow, shadowTarget, aiAvoider;
    public Particles?[] boostPfx = [];
    public Particles? bubblePFX, burnPFXStage1, burnPFXStage2, burnPFXStage3, burnPFXExtinguish;
    public EffectsEvent? effectMountedCrash, effectJumpCrash, effectStartLanding, effectShockwave, igniteEffectPrefab,
        extinguishEffectPrefab, reviveEffectPrefab, effectAnimalSmashStart, effectAnimalSmashPoof;

    /// <summary>How much the rider's flight slows down the game.</summary>
    public TimeScale? timeScale;

    public override void OnStart()
    {
        flickToJump = OstrixPrefs.GetInt(FlickKey) == 1;
        steeringSensitivity = OstrixPrefs.GetFloat(SensitivityKey, 1.5f);
        anim = Get<Animator>();
    }

    public void SetAnimBool(string param, bool value)
    {
        anim.Live?.SetBool(param, value);
        PVPManager.Instance.RecordSetPlayerBool(param, value);
    }

    public void SetAnimTrigger(string trigger)
    {
        anim.Live?.SetTrigger(trigger);
        PVPManager.Instance.RecordSetPlayerTrigger(trigger);
    }

    public void ResetAnimTrigger(string trigger)
    {
        anim.Live?.ResetTrigger(trigger);
        PVPManager.Instance.RecordResetPlayerTrigger(trigger);
    }

    /// <summary>Moves the riding animation to the moment at which the steed bucks.</summary>
    public void SetPlayerBuckAnim(float t) => anim.Live?.Play("riding", -1, t);

    public void ResetTrackedValues()
    {
        lastAnimalRidden = lastAnimalSmashed = lastAnimalEaten = null;
        lastObstacleSmashed = lastObstacleJumped = null;
        lastJumpPosition = Vector3.Zero;
    }
}
