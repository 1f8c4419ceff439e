namespace Trovano;

/// <summary>The rider.</summary>
[Order(-50)]
public sealed class Player : Singleton<Player>
{
    public PlayerState state = PlayerState.waitingForStart;
    public Animal? steed;
    public Animator? anim;
    public LandingRange? landingRange;
    public Rope? rope;
    public BabyAnimal? babyAnimal;
    public GameObject? offset, hipsTransform;
    public float cannonDist, steeringSensitivity = 1, startTimer, startTimerMax = 1, runTimer, speed, speedScale = 1;
    public bool ignoreInputThisFrame, reviveUsed;
    public Vector3 safeRevivePoint, lastJumpPosition;
    public int jumpCount;
    public Animal? lastAnimalSmashed, lastAnimalEaten, lastAnimalRidden;
    public Obstacle? lastObstacleSmashed, lastObstacleJumped;

    public void RestartPlayer(bool waitToStart) => state = waitToStart ? PlayerState.waitingForStart : PlayerState.riding;
    public Steps StartRunLanding() { state = PlayerState.riding; yield break; }
    public void Ride(Animal animal, bool startingAnimal) => steed = animal;
    public void Crash() { }
    public void StopFire(bool supressEffects) { }
    public void StopBoost() { }
    public void StopAirBubbles() { }
    public void ClearTime() => runTimer = 0;
    public float GetRunTimer() => runTimer;
    public void OnZooTransition() { }
    public bool IsFlickToJump() => false;
    public Vector3 FindSafeSpawnPlace(float startZ) => Vector3.Zero;
    public void SetupRevivePoint() { }
    public void SetSteeringSensitivity(float sensitivity) => steeringSensitivity = sensitivity;
}
