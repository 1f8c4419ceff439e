namespace Trovano;

public sealed partial class LevelSpawner
{
    GameObject? FarthestDistenceFlag;

    public int bestDistance;

    /// <summary>Shows a flag where the farthest ride in this area ended.</summary>
    void UpdateBestDistance()
    {
        Requires.SingletonExists(Player.Instance, "Player");
        Requires.SingletonExists(RunDistenceAnalytic.Instance, "RunDistenceAnalytic");
        if (!IsFlagDue(out float from))
        {
            TakeFlagDown();
            return;
        }
        // The flag is made once and kept for as long as it can be seen. A new one each frame would waste memory.
        if (FarthestDistenceFlag.Alive) return;
        var track = GetPathStateAt(from);
        if (!track.isValid) return;
        var template = Resources.Template("Ostrix/Prefabs/UI/FarthestDistenceFlag");
        Requires.NotNull(template, "Failed to load distance flag prefab");
        FarthestDistenceFlag = template.Copy(new(track.pathMiddle, 0.1f, from));
        FarthestDistenceFlag.Find("Canvas/Zone Title")!.Get<Text>()!.Value = $"{Texts.Get("HighScoreFlagHint")} {bestDistance:n0} {Texts.Get("Meter")}";
    }

    /// <summary>The flag, if it stands no farther from there than this along the track.</summary>
    public GameObject? FlagNear(float z, float metres) => FarthestDistenceFlag.Live is { } flag && MathF.Abs(flag.Position.Z - z) <= metres ? flag : null;

    void TakeFlagDown()
    {
        FarthestDistenceFlag.Live?.Destroy();
        FarthestDistenceFlag = null;
    }

    bool IsFlagDue(out float z)
    {
        z = 0;
        if (GM.Instance.activeWorldState != ActiveWorldState.Normal) return false;
        if (Player.Instance.state == PlayerState.crashed || RunDistenceAnalytic.Instance.iAttemptTime.Value < 1) return false;
        if (LoadedWorldMeta is not { } world || (int)world.area >= bestDistances.Count) return false;
        bestDistance = bestDistances[(int)world.area].Value;
        // If the run began ahead of the start, the flag is nearer by as much.
        z = bestDistance - Player.Instance.cannonDist;
        return bestDistance >= 1 && z > 0 && MathF.Abs(Player.Instance.Position.Z - z) < spawnAheadDistance;
    }
}
