namespace Trovano;

public sealed partial class Player
{
    const float LightSeconds = 0.9f, Flashes = 3;

    /// <summary>A crash is only fair when one sees what was hit: it lights up.</summary>
    public void PointOut(GameObject struck)
    {
        if (state == PlayerState.crashed && struck.GetInChildren<MeshRenderer>() is { } body) Run(LightUp(body));
    }

    static Steps LightUp(MeshRenderer body)
    {
        for (float left = 1; left > 0 && body.Alive; left -= Time.RealStep / LightSeconds)
        {
            body.Flash = left * (0.5f + 0.5f * MathF.Cos(left * Flashes * MathF.Tau));
            yield return NextFrame;
        }
        if (body.Alive) body.Flash = 0;
    }
}
