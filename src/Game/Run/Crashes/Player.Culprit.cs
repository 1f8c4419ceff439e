namespace Trovano;

public sealed partial class Player
{
    /// <summary>The height of a steed that runs over an edge, by the seconds since then.</summary>
    public Curve edgeFallCurve = new((0, 0), (0.15f, 0.5f), (0.4f, -1.5f), (1, -16), (1.6f, -40));

    const float LightSeconds = 0.9f, Flashes = 3;

    /// <summary>The thing or animal that is just ending the ride. Only set while the crash is handled.</summary>
    public GameObject? Culprit { get; private set; }

    /// <summary>The rider has only just landed and cannot have steered yet. As long as that lasts nothing on the track can end his ride.</summary>
    public bool IsSettling => state == PlayerState.riding && (startImmunityTimer >= 0 || steed.Live is { immuneToAnimals: true });

    /// <summary>
    /// Everything that could end the ride by standing in the way, biting or striking asks here. True if it did. Then the thing lights up,
    /// so that the player sees what he hit, and the results name it.
    /// </summary>
    public bool IsStoppedBy(GameObject struck, Action crash)
    {
        if (IsSettling || state == PlayerState.riding && PVPManager.IsShielded) return false;
        Culprit = struck;
        crash();
        Culprit = null;
        bool stopped = state == PlayerState.crashed;
        if (stopped && struck.GetInChildren<MeshRenderer>() is { } body) Run(LightUp(body));
        return stopped;
    }

    static Steps LightUp(MeshRenderer body)
    {
        for (float left = 1; left > 0 && body.Alive; left -= Time.RealStep / LightSeconds)
        {
            body.Flash = left * (0.5f + 0.5f * MathF.Cos(left * Flashes * MathF.Tau));
            yield return NextFrame;
        }
        body.Live?.Flash = 0;
    }
}
