namespace Trovano;

/// <summary>The reach of the lasso: knows which animals are inside, and which of them the rider would land on.</summary>
public sealed class LandingRange : Component
{
    const float Smallest = 0.35f, WearOfALanding = 0.05f, SparedByStrength = 0.001f, SizeOfThePlainLoop = -1;

    public readonly List<Animal> possibleLandingTargets = [];
    public Animal? targetedAnimal;

    /// <summary>The last animal that could have been caught in this flight.</summary>
    public AnimalVariantMetaBase? GotAway { get; private set; }

    public int GetLandingCount() => possibleLandingTargets.Count;
    public static bool IsAnimalCapturable(Animal a) => ZooManager.Instance.CanCaptureAnimal(a);

    public override void OnEnable()
    {
        possibleLandingTargets.Clear();
        GotAway = null;
    }

    public override void OnDisable() => Aim(null);

    public override void OnTriggerEnter(Collider other)
    {
        if (other.Get<Animal>() is { isPvpAnimal: false, state: AnimalState.running or AnimalState.idle } animal
            && animal != Player.Instance.steed) possibleLandingTargets.Add(animal);
    }

    public override void OnTriggerExit(Collider other)
    {
        if (other.Get<Animal>() is { } animal) possibleLandingTargets.Remove(animal);
    }

    /// <summary>The animal that a touch would land on, or null. The first one found may be behind a rock; a better one has to be in sight.</summary>
    public Animal? GetLandingTarget()
    {
        for (int i = possibleLandingTargets.Count - 1; i >= 0; i--)
            if (possibleLandingTargets[i] is not { Alive: true, state: AnimalState.running or AnimalState.idle or AnimalState.knockback })
                possibleLandingTargets.RemoveAt(i);
        Animal? best = null;
        foreach (var animal in possibleLandingTargets)
            if (animal.LetsRidersOn && (best is null || IsBetter(animal, best) && HasAnimalLOS(animal))) best = animal;
        Aim(best);
        return best;
    }

    /// <summary>An animal that the zoo can take is better than another, then one of a festival, then the nearer one.</summary>
    bool IsBetter(Animal animal, Animal than)
    {
        bool capturable = IsAnimalCapturable(animal), special = IsSpecial(animal);
        if (capturable != IsAnimalCapturable(than)) return capturable;
        if (special != IsSpecial(than)) return special;
        return DistanceTo(animal) < DistanceTo(than);
    }

    static bool IsSpecial(Animal animal) => SpecialEventManager.Instance.IsAnimalSpecial(animal.animalVariantMeta);

    float DistanceTo(Animal animal) => Vector2.DistanceSquared(new(animal.Position.X, animal.Position.Z), new(Position.X, Position.Z));

    public static bool HasAnimalLOS(Animal targetAnimal)
    {
        var from = Player.Instance.Position;
        var way = targetAnimal.Position - from;
        return Physics.Ray(from, way, way.Length(), Layers.Obstacle) is null;
    }

    void Aim(Animal? at)
    {
        if (at == targetedAnimal) return;
        targetedAnimal.Live?.UnTarget(0);
        targetedAnimal = at;
        if (at is null) return;
        GotAway = at.animalVariantMeta;
        at.Target();
    }

    /// <summary>Called when the landing begins: the light on its target goes out after so many seconds.</summary>
    public void LetGo(float seconds)
    {
        targetedAnimal.Live?.UnTarget(seconds);
        targetedAnimal = null;
        Object.On = false;
    }

    /// <summary>The lasso gets a little smaller with every landing, and a strong one less so. The strongest stays as it is.</summary>
    public void UpdateLassoSize(float lassoSizeModifier)
    {
        var player = Player.Instance;
        float whole = UpgradeManager.Global(UpgradeKeys.lassoSize, 1.2f);
        float size =
            whole * UpgradeManager.Companion(UpgradeKeys.babyLassoStartSizeMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalLassoStartSizeMultiplier);
        float strength = UpgradeManager.Global(UpgradeKeys.lassoStrength, 5)
            * UpgradeManager.Companion(UpgradeKeys.babyLassoStrengthMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalLassoStrengthMultiplier);
        size -= MathF.Max(WearOfALanding - SparedByStrength * strength, 0) * (player.jumpCount - player.lassooNotEffectingJumpCount);
        size *= (player.steed.Live?.playerLassooBoostMultiplier ?? 1) + lassoSizeModifier;
        size = MathF.Max(size, Smallest);
        if (BuffManager.Instance.GetBuffData(BuffType.LassoRange) is { } buff) size *= (buff.param + 100) / 100f;
        if (whole == SizeOfThePlainLoop) size = 1;
        player.rope?.flyingLoopSize = size;
        Object.LocalScale = new(size, 1, size);
    }
}
