namespace Trovano;

public partial class Animal
{
    /// <summary>How visible an animal is that stands between the camera and the rider, and how fast it fades.</summary>
    const float Opacity = 0.3f, FadesPerSecond = 5;

    /// <summary>
    /// In metres from the camera. An animal in the way is invisible up to GoneAt, where a single wing is as wide as the track, and as visible as
    /// Opacity says from SeenFrom on.
    /// </summary>
    const float GoneAt = 6, SeenFrom = 12;

    void ClearTheView()
    {
        if (skinnedMeshRenderer is not { } body) return;
        float wanted = HidesTheSteed() ? Opacity * Math.Clamp((MetresFromTheEye() - GoneAt) / (SeenFrom - GoneAt), 0, 1) : 1;
        if (body.Alpha == wanted) return;
        float step = FadesPerSecond * Time.RealStep;
        body.Alpha += Math.Clamp(wanted - body.Alpha, -step, step);
        foreach (var part in subRenderers) part.Alpha = body.Alpha;
    }

    float MetresFromTheEye() => Camera.Main is { } camera ? Vector3.Distance(camera.Position, Position) : SeenFrom;

    /// <summary>
    /// Whether the animal covers the rider, his steed, or the animal on which he wants to land. All that is drawn of it counts: a giraffe hides
    /// more with its head than with its body.
    /// </summary>
    protected virtual bool HidesTheSteed()
    {
        const float middle = 1, aloft = 2.5f;
        if (state == AnimalState.ridden || Player.Instance is not { IsUnderWay: true } rider || Camera.Main is not { } camera) return false;
        // A dragon that he has left in full flight is between the camera and all that he can land on.
        if (rider.state != PlayerState.riding && rider.steed == this && Position.Y > aloft) return true;
        var his = rider.state switch
        {
            PlayerState.riding => rider.steed,
            PlayerState.landing => rider.target,
            _ => rider.landingRange.Live?.targetedAnimal,
        };
        if (his == this) return false;
        var up = new Vector3(0, middle, 0);
        return IsInTheWay(rider.Position + up, camera.Position) || his is { Alive: true } && IsInTheWay(his.Position + up, camera.Position);
    }

    /// <summary>Whether the animal is between a thing and the camera, or right before the lens, where a fin can fill the picture.</summary>
    public bool IsInTheWay(Vector3 seen, Vector3 eye, float beforeTheLens = 3.5f)
    {
        if (skinnedMeshRenderer is not { Mesh: { } mesh } body) return false;
        if (mesh.IsWithin(beforeTheLens, body.Object.ToLocal(eye)) || Covers(body, seen, eye)) return true;
        foreach (var part in subRenderers)
            if (part.Object.Shown && Covers(part, seen, eye)) return true;
        return false;
    }

    static bool Covers(MeshRenderer part, Vector3 seen, Vector3 eye)
    {
        var from = part.Object.ToLocal(seen);
        return part.Mesh?.IsOnTheWay(from, part.Object.ToLocal(eye) - from) == true;
    }
}
