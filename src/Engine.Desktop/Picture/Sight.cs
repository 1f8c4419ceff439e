namespace Engine.Desktop;

/// <summary>How large things look to a camera. With a lens that enlarges, they count as nearer.</summary>
readonly struct Sight
{
    /// <summary>Half the height that the camera of a ride sees at a distance of 1.</summary>
    const float Usual = 0.488f;

    readonly Vector3 eye;
    readonly float narrow, flat;

    public Sight(Camera camera)
    {
        eye = camera.Object.Position;
        if (camera.Orthographic) flat = camera.OrthographicSize / Usual;
        else narrow = MathF.Tan(camera.FieldOfViewDegrees * Angles.ToRadians / 2) / Usual;
    }

    public float Distance(Vector3 place) => Vector3.Distance(eye, place) * narrow + flat;

    /// <summary>How large a thing looks: its radius divided by its distance.</summary>
    public float SizeOf(in Bounds bounds) => SizeOf(bounds.Centre, bounds.Size.Length() / 2);

    public float SizeOf(Vector3 place, float radius) => radius / MathF.Max(Distance(place), 0.1f);
}
