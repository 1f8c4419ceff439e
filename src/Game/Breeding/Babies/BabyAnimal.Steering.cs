namespace Trovano;

// How a baby finds its way round walls, rocks and herds.
public sealed partial class BabyAnimal
{
    const float Sight = 20, SeesBeyond = 4, EyeHeight = 0.2f;
    const float WallTurn = 30, ObstacleTurn = 20, TurnsPerSecond = 90, TurnsBackPerSecond = 160, LooksRound = 15;
    const int WallTries = 3, ObstacleTries = 5;

    float currentAngle, currentAngleVisual;

    /// <summary>The direction in which it wants to go, in degrees from straight ahead.</summary>
    public float targetAngle { get; private set; }

    /// <param name="direct">The direction straight to its target, as if nothing stood in between.</param>
    void Steer(out float direct)
    {
        var way = targetPosition - currentPosition;
        direct = way.Length() > 0.00001f ? (MathF.Atan2(way.X, way.Z) * Angles.ToDegrees + 360) % 360 : 0;
        float sight = MathF.Min(way.Length() + SeesBeyond, Sight);
        targetAngle = PastObstacles(direct, PastWalls(direct, sight), sight);
        bool isAstray = MathF.Abs(Angles.Difference(direct, currentAngle)) > MathF.Abs(Angles.Difference(direct, targetAngle));
        currentAngle = Angles.Toward(currentAngle, targetAngle, (isAstray ? TurnsBackPerSecond : TurnsPerSecond) * Time.Step);
        float behind = MathF.Abs(Angles.Difference(currentAngleVisual, currentAngle));
        currentAngleVisual = Angles.Toward(currentAngleVisual, currentAngle, LooksRound * behind * Time.Step);
    }

    /// <summary>Turns away from walls. The side of a wall tells in which direction there is room.</summary>
    float PastWalls(float angle, float sight)
    {
        for (int i = 0; i < WallTries; i++)
        {
            if ((Look(angle, -EyeHeight, sight, Layers.SideObstacle) ?? Look(angle, EyeHeight, sight, Layers.SideObstacle)) is not { } wall) break;
            angle += wall.Object.LossyScale.X > 0 ? WallTurn : -WallTurn;
        }
        return angle;
    }

    /// <summary>Tries directions to the left and the right, each farther than the one before. If all are blocked it goes straight through.</summary>
    float PastObstacles(float direct, float angle, float sight)
    {
        for (int i = 0; ; i++)
        {
            if (Look(angle, EyeHeight, sight, Layers.RaycastObstacle | Layers.Obstacle | Layers.Animal) is not { } hit || IsOfSteed(hit.Object)) return angle;
            if (i == ObstacleTries) return direct;
            angle += ObstacleTurn * (i % 2 == 0 ? i : -i);
        }
    }

    /// <summary>The rider's animal is no obstacle, because the baby runs behind it on purpose.</summary>
    static bool IsOfSteed(GameObject seen) => seen.GetInParents<Animal>() is { } animal && animal == Player.Instance.steed;

    Hit? Look(float angle, float height, float sight, Layers layers)
    {
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return Physics.Ray(currentPosition + new Vector3(0, height, 0), new(sin, 0, cos), sight, layers);
    }
}
