namespace Trovano;

public sealed partial class Player
{
    /// <summary>How deep a steed has fallen after so many seconds beyond an edge.</summary>
    public Curve edgeFallCurve = new((0, 0), (0.15f, 0.5f), (0.4f, -1.5f), (1, -16), (1.6f, -40));

    const float LightSeconds = 0.9f, Flashes = 3;

    /// <summary>What he is just running into, or who is about to catch him.</summary>
    public GameObject? Culprit { get; private set; }

    /// <summary>He has only just sat down, and cannot have steered yet: for as long as that lasts, nothing but himself ends his ride.</summary>
    public bool IsSettling => state == PlayerState.riding && (startImmunityTimer >= 0 || steed.Live is { immuneToAnimals: true });

    /// <summary>
    /// Whatever stands or runs in his way, bites or strikes asks here, and learns whether it ended his ride. A crash is only fair when one
    /// sees what was hit: it lights up, and the results tell of it.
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
