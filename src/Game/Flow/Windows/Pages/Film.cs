namespace Trovano;

/// <summary>
/// Shows a living model as a square picture on a screen. A camera films it elsewhere, because a model in front of the canvas would be seen
/// through every dialog.
/// </summary>
public sealed class Film : Component
{
    /// <summary>Parts of the picture: the width and height that a model may fill, and the height of its feet above the lower edge.</summary>
    const float Width = 0.9f, Height = 0.78f;
    internal const float GroundAt = 0.175f;

    const float EyeDownDegrees = 9, MetresApart = 20;
    const int Places = 64, LargestPixels = 900;

    /// <summary>The number of films so far. Their models stand side by side far below the world, each at its own place.</summary>
    static readonly PerGame<int> taken = new(static () => 0);

    GameObject? stage;
    Texture? picture;

    public Func<GameObject>? Model;

    /// <summary>How many metres fill the height of the picture. If not set, the model fills the picture.</summary>
    public float? Metres;

    /// <summary>For a model that is smaller than its mesh, like a baby animal.</summary>
    public float Enlarged = 1;
    public float TurnedDegrees = 200;
    public int Pixels = 640;
    public Hue? Podium;

    /// <summary>Additional room above, as a part of the height, for a model that rears or jumps.</summary>
    public float Headroom;

    /// <summary>For a template the model must come from a static lambda. Or call <see cref="Show"/> once the screen is open.</summary>
    public static GameObject Of(string name, float size, Func<GameObject>? model = null, Action<Film>? setup = null)
    {
        var screen = Kit.Icon(name, "paw", size).Set<Image>(static i => i.Stretched = true);
        var film = screen.Add<Film>(f =>
        {
            (f.Model, f.Pixels) = (model, (int)MathF.Min(size * 1.25f, LargestPixels));
            setup?.Invoke(f);
        });
        return screen.Sized(size, size * (1 + film.Headroom));
    }

    /// <summary>Replaces the model.</summary>
    public void Show(Func<GameObject> model)
    {
        Model = model;
        if (Object.Shown) Begin();
    }

    /// <summary>A component of the model that is filmed now.</summary>
    public T? Filmed<T>() where T : class => stage.Live?.GetInChildren<T>();

    public override void OnEnable() => Begin();

    void Begin()
    {
        End();
        var image = Get<Image>()!;
        image.Enabled = Model is not null;
        if (Model is null) return;
        var model = Model();
        foreach (var moves in model.All<Animator>(hidden: true)) moves.RealTime = true;
        picture = new(Pixels, (int)(Pixels * (1 + Headroom)));
        image.Sprite = new(picture);
        Fit(model);
        var place = new Vector3(taken.Value++ % Places * MetresApart, -3000, 0);
        stage = Scene.Add(new GameObject("film") { LocalPosition = place }.With(model, Eye(picture, Headroom)));
        if (Podium is { } hue) stage.Add(Trovano.Podium.Build(hue));
    }

    public override void OnDisable() => End();

    void End()
    {
        stage.Live?.DestroyNow();
        picture?.Release();
        (stage, picture) = (null, null);
    }

    /// <summary>The camera. It sees a square of one metre and the room above it, a little from above.</summary>
    static GameObject Eye(Texture into, float headroom)
    {
        var eye = new GameObject("camera") { LocalEuler = new(EyeDownDegrees, 0, 0) };
        eye.LocalPosition = new Vector3(0, (1 + headroom) / 2 - GroundAt, 0) - eye.Forward * 3;
        return eye.And<Camera>(c =>
        {
            (c.Target, c.Clear, c.Background, c.Light) = (into, ClearMode.Colour, Colour.Clear, Lighting.Of("Portrait"));
            (c.Orthographic, c.OrthographicSize, c.Far, c.Depth) = (true, (1 + headroom) / 2, 6, -1);
        });
    }

    /// <summary>Scales the model to the picture, so that a giraffe and a turtle fill the same room.</summary>
    void Fit(GameObject model)
    {
        const float riderHeight = 2.7f;
        model.LocalEuler = new(0, TurnedDegrees, 0);
        var bounds = model.Get<MeshRenderer>()?.Mesh?.Bounds ?? new Bounds(new(-1, 0, -0.5f), new(1, riderHeight * 1.15f, 0.5f));
        if (model.Find("playerJoint")?.ChildCount > 0) bounds = bounds.With(bounds.Centre with { Y = bounds.Max.Y + riderHeight * 0.6f });
        var seen = bounds.Through(Matrix4x4.CreateFromQuaternion(model.LocalRotation));
        float size = Metres is { } metres ? Height / metres : MathF.Min(Width / seen.Size.X, Height / seen.Size.Y);
        size *= Enlarged;
        (model.LocalScale, model.LocalPosition) = (new(size), new(-seen.Centre.X * size, -seen.Min.Y * size, -seen.Centre.Z * size));
    }
}
