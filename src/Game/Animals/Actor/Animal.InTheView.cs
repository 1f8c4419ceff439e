namespace Trovano;

public partial class Animal
{
    /// <summary>Whoever runs between the camera and the player's steed is seen through.</summary>
    const float Opacity = 0.3f, FadesPerSecond = 5;

    /// <summary>Right before the camera not even a veil of it: a wing there is as wide as the track.</summary>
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

    protected virtual bool HidesTheSteed()
    {
        const float middleOfTheSteed = 1, besideIt = 0.5f, horns = 1.5f;
        if (state != AnimalState.running || Player.Instance is not { state: PlayerState.riding, steed: { } steed } || boxCollider is not { } box) return false;
        if (Position.Z > steed.Position.Z || Camera.Main is not { } camera) return false;
        Vector3 seen = steed.Position + new Vector3(0, middleOfTheSteed, 0), eye = camera.Position;
        if (eye.Z > Position.Z) return false;
        // The line of sight is lowest where the animal is nearest to the steed.
        float share = (seen.Z - Position.Z - box.Size.Z / 2) / (seen.Z - eye.Z);
        var at = Vector3.Lerp(seen, eye, Math.Clamp(share, 0, 1)) - Position;
        return share < 1 && at.Y > -horns && at.Y < box.Size.Y + horns && MathF.Abs(at.X) < box.Size.X / 2 + besideIt;
    }
}
