namespace Trovano;

/// <summary>
/// A gate that swallows the rider and his animal, and lets them out again further on. They shrink where they are instead of being attached
/// to the gate, because a parent of size 0 would lose their place.
/// </summary>
public sealed class TransferGate : Obstacle
{
    const float Slow = 0.1f, ShortWays = 0.2f, Gone = 0.001f;

    sealed class Way
    {
        public TransferGate? Running;
        public float LastShown = float.MinValue;
    }

    static readonly PerGame<Way> way = new(static () => new());

    /// <summary>
    /// In seconds: to shrink and to grow again, on the way, and of protection afterwards. The first two are
    /// real time, the last is game time.
    /// </summary>
    public float scaleTimer = 0.5f, transferTimer = 1.5f, bufferTimer = 1;

    /// <summary>In metres, from and to: a short way, and a long one.</summary>
    public Vector2 minDistance = new(15, 25), maxDistance = new(25, 40);

    TimeScale? timeScale;
    Animal? steed;
    Vector3 steedSize, riderSize;
    bool transfers;

    /// <summary>Forgets the gates of the last track.</summary>
    public static void BeginTrack() => way.Value.LastShown = float.MinValue;

    public override void OnSpawn()
    {
        transfers = false;
        base.OnSpawn();
        float ahead = Position.Z - way.Value.LastShown;
        bool isTooNear = ahead < 2 * maxDistance.Y;
        if (!isTooNear) way.Value.LastShown = Position.Z;
        Object.On = !isTooNear;
    }

    public override void DestroyObstacle()
    {
        // Things that fall from the sky or pass by strike the gate, too.
        if (Player.Instance.lastObstacleSmashed != this) return;
        if (way.Value.Running is not null || Player.Instance is not { state: PlayerState.riding, steed: { Alive: true } mount }) return;
        // The gate now stands where it lets the rider out, and would swallow him again and again.
        transfers = smashed = true;
        way.Value.Running = this;
        Run(Transfer(mount));
    }

    Steps Transfer(Animal mount)
    {
        var rider = Player.Instance;
        (steed, steedSize, riderSize) = (mount, mount.Object.LocalScale, rider.Object.LocalScale);
        timeScale = TimeManager.Instance.AddScale(Slow, true);
        PVPManager.Instance.buff.AddBuff(PVPBuff.TransferGate, 2 * scaleTimer + transferTimer + bufferTimer);
        mount.Enabled = false;
        AudioGlobal.Portal();

        yield return All(Scale(from: 1, to: Gone));
        TimeManager.Instance.RemoveScale(timeScale);
        var (least, most) = World.Dice.Chance(ShortWays) ? (minDistance.X, minDistance.Y) : (maxDistance.X, maxDistance.Y);
        mount.Position = FindSafePlace(mount.Position, World.Dice.Range(least, most));
        Position = mount.Position;
        Object.Euler = new(0, 180, 0);
        for (float seconds = transferTimer; seconds > 0; seconds -= Time.RealStep)
        {
            rider.BlockJumping(scaleTimer);
            yield return FrameEnd;
        }

        timeScale = TimeManager.Instance.AddScale(Slow, true);
        yield return All(Scale(from: Gone, to: 1));
        ResetPlayer();
        yield return Seconds(bufferTimer);
        PVPManager.Instance.buff.RemoveBuff(PVPBuff.TransferGate);
        transfers = false;
    }

    Steps Scale(float from, float to)
    {
        for (float time = 0; time < scaleTimer; time += Time.RealStep)
        {
            SetSize(float.Lerp(from, to, time / scaleTimer));
            Player.Instance.BlockJumping(scaleTimer);
            yield return FrameEnd;
        }
        SetSize(to);
    }

    void SetSize(float part)
    {
        steed.Live?.Object.LocalScale = steedSize * part;
        Player.Instance.Object.LocalScale = riderSize * part;
    }

    /// <summary>Looks for a place between the banks, on firm ground, with nothing in the way. If need be, it is the middle of the track.</summary>
    static Vector3 FindSafePlace(Vector3 gate, float distance)
    {
        const int rows = 12;
        const float rowDistance = 3, part = 0.4f;
        for (int row = 0; row < rows; row++)
        {
            float z = gate.Z + distance + row * rowDistance;
            var path = LevelSpawner.Instance.GetPathStateAt(z);
            float aside = World.Dice.Range(-part, part) * path.width;
            foreach (float x in (ReadOnlySpan<float>)[aside, -aside, 0])
            {
                var place = gate with { X = path.pathMiddle + x, Z = z };
                if (path.isValid && Player.Instance.IsGroundAtLocation(place) && Player.Instance.TestSpawnPoint(place with { Y = 0 })) return place;
            }
        }
        return gate with { X = LevelSpawner.Instance.GetPathStateAt(gate.Z + distance).pathMiddle, Z = gate.Z + distance };
    }

    void ResetPlayer()
    {
        if (way.Value.Running != this) return;
        way.Value.Running = null;
        SetSize(1);
        steed.Live?.Enabled = true;
        TimeManager.Instance.RemoveScale(timeScale);
        (timeScale, steed) = (null, null);
    }

    /// <summary>If the rider is still inside, he gets his size back before the gate goes.</summary>
    public override void OnRecycled()
    {
        ResetPlayer();
        base.OnRecycled();
    }

    public override void OnDisable()
    {
        base.OnDisable();
        ResetPlayer();
        if (!transfers) return;
        transfers = false;
        PVPManager.Existing?.buff.RemoveBuff(PVPBuff.TransferGate);
    }
}
