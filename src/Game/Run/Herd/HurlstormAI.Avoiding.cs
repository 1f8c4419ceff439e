namespace Trovano;

public partial class HurlstormAI
{
    const float SeesAhead = 16, NearWall = 8, AwayFromWall = 12, AwayFromFarWall = 10, NewcomersWithin = 10;

    void AvoidWhatIsAhead(ref Vector3 way, in Threat ahead)
    {
        if (ahead.dist >= SeesAhead)
        {
            way += new Vector3(randomComponent, 0);
            return;
        }
        reacts = true;
        if (IsIgnored(ahead.transform)) return;
        way.X += (SeesAhead - ahead.dist) * (ahead.pointOfRayImpact.X > ahead.transform!.Position.X ? 1 : -1);
    }

    bool IsIgnored(GameObject? seen) =>
        dontAvoidAnimals && seen?.Get<FollowTransform>() is not null
        || dontAvoidObstacles && seen?.Parent?.Get<Obstacle>() is { isLevelEdge: false, isCenterEdge: false };

    void AvoidWhatIsHere(ref Vector3 way, in Threat ahead)
    {
        if (animal.CheckFromAbove() is { } here)
        {
            reacts = true;
            if (here.Get<Obstacle>() is { isLevelEdge: true }) TurnSharply(ref way, here.LossyScale.X >= 0);
            else if (dontAvoidObstacles && Player.Instance.IsGroundAtLocation(Position)) return;
            else if (HasJustCome()) animal.TeleportOutOfObstacle();
            else if (IsFlying || Player.Instance.IsGroundAtLocation(Position)) TurnSharply(ref way, animal.Position.X >= here.Position.X);
            // A rider who has it on his rope sits on it in a moment, and is then led back to the track. An emu comes here while it is ridden, too.
            else if (animal.state != AnimalState.ridden && !animal.beingLandedOn) animal.StartFall(isLeftSide: true, fromCollision: false, isFrontEdge: true);
        }
        else if (ahead is { dist: < SeesAhead, transform: { Layer: Layers.SideObstacle } wall })
        {
            reacts = true;
            if (ahead.dist < NearWall) TurnSharply(ref way, wall.LossyScale.X >= 0);
            else
            {
                way.X = Towards(way.X, wall.LossyScale.X >= 0, AwayFromFarWall);
                way.Y *= 0.5f;
                way.Z = 1;
            }
        }
        else KeepOffTheSides(ref way);
    }

    /// <summary>The animal nearly stops, so that it can turn in time.</summary>
    static void TurnSharply(ref Vector3 way, bool toTheRight)
    {
        way.X = Towards(way.X, toTheRight, AwayFromWall);
        way.Y *= 0.0625f;
        way.Z = 3;
    }

    static float Towards(float x, bool right, float least) => right ? MathF.Max(x, least) : MathF.Min(x, -least);

    void KeepOffTheSides(ref Vector3 way)
    {
        const float push = 3;
        float left = animal.IsClearLeft().dist, right = animal.IsClearRight().dist;
        if (left < 1 && right > 1)
        {
            way.X = MathF.Max(way.X, push * (1 - left));
            way.Z = 1;
            reacts = true;
        }
        else if (left > 1 && right < 1)
        {
            way.X = MathF.Min(way.X, -push * (1 - right));
            reacts = true;
        }
    }

    /// <summary>Whether the animal was placed a moment ago. Then the player has not seen it yet, and it can still be moved.</summary>
    bool HasJustCome() =>
        MathF.Abs(animal.Position.Z - Player.Instance.Position.Z - AnimalSpawner.Instance.animalSpawnPosition) < NewcomersWithin;
}
