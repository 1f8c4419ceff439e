namespace Trovano;

/// <summary>
/// Steers a herd animal. It knows which animals are near, looks for what is in the way, and returns where to run: x to the side, y ahead, z
/// how sharply to turn.
/// </summary>
public partial class HurlstormAI : Component
{
    const float Room = 8, SeparationStrength = 3, BlockedWithin = 5;

    public readonly List<Animal> nearbyAnimals = [];
    public Animal animal = null!;

    public bool dontAvoidObstacles, dontAvoidAnimals;

    bool IsFlying => animal.IsFlyer();

    /// <summary>When set, the animal stays in sight: between these two distances ahead of the rider, in metres.</summary>
    public bool tryToStayOnScreen;
    public float stayXUnitsAhead = 10, stayLessThanXUnitsAhead = 60;

    /// <summary>Whether the last look around found something to avoid.</summary>
    bool reacts;

    public override void OnCreate()
    {
        animal = Object.GetInParents<Animal>(hidden: true)!;
        nearbyAnimals.EnsureCapacity(32);
    }

    public void Init()
    {
        nearbyAnimals.Clear();
        lifetime = World.Dice.Range(0, 100);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.Get<Animal>() is { } near && near != animal) nearbyAnimals.Add(near);
    }

    public override void OnTriggerExit(Collider other)
    {
        if (other.Get<Animal>() is { } near) nearbyAnimals.Remove(near);
    }

    public virtual Vector3 CalculateTargetVector()
    {
        reacts = false;
        var way = animal.GetInitialHurlstormVector();
        KeepApart(ref way);
        Wander();
        var ahead = animal.IsClearForward(Layers.RaycastObstacle | Layers.SideObstacle);
        AvoidWhatIsAhead(ref way, ahead);
        AvoidWhatIsHere(ref way, ahead);
        if (tryToStayOnScreen) way *= Hurry();
        if (reacts && IsFlying && IsIn(FlyingState.running)) lifetime = World.Dice.Value <= 0.5f ? MathF.PI / 2 : 0;
        return way;
    }

    void KeepApart(ref Vector3 way)
    {
        var at = Position;
        for (int i = 0; i < nearbyAnimals.Count; i++)
        {
            if (nearbyAnimals[i] is not { Alive: true, Enabled: true, Object.Shown: true } near)
            {
                nearbyAnimals.RemoveAt(i);
                continue;
            }
            float across = at.X - near.Position.X, along = at.Z - near.Position.Z;
            if (along >= 0) continue;
            if (along > -BlockedWithin && MathF.Abs(across) < 1)
            {
                animal.SlowedBehindAnimal(near);
                if (across != 0) way.X += MathF.Sign(across) * MathF.Max(Room - MathF.Abs(across), 0);
            }
            if (dontAvoidAnimals && near.edible) continue;
            float distance = MathF.Sqrt(across * across + along * along), push = SeparationStrength * MathF.Max(Room - distance, 0) / distance;
            way += new Vector3(across * push, along * push, 0);
        }
    }

    /// <summary>
    /// How much faster or slower an animal runs to stay in sight: it hurries when the rider catches up, and waits when it is far ahead.
    /// </summary>
    float Hurry()
    {
        bool ridden = Player.Instance.state == PlayerState.riding;
        float ahead = Position.Z - Player.Instance.Position.Z;
        if (ahead > stayLessThanXUnitsAhead - 5) return 0.3f;
        if (ahead > stayLessThanXUnitsAhead - 20) return 0.8f;
        if (ahead < stayXUnitsAhead + 5 && ridden) return 1.5f;
        return ahead < stayXUnitsAhead + 20 && ridden ? 1.2f : 1;
    }
}
