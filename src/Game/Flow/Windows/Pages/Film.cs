namespace Trovano;

/// <summary>
/// Shows a living model as a square picture on a screen. A camera films it elsewhere, because a model in front of the canvas would be seen
/// through every dialog. Whatever reaches over the edge of the square is seen there too: wings, a tall hat, a horse on its hind legs.
/// </summary>
[Order(80)]
public sealed class Film : Graphic
{
    /// <summary>Parts of the picture: the width and height that a model may fill, and the height of its feet above the lower edge.</summary>
    const float Width = 0.9f;
    internal const float Height = 0.78f, GroundAt = 0.175f;

    const float EyeDownDegrees = 9, MetresApart = 20;
    const int Places = 64, LargestPixels = 900;

    /// <summary>How far the model may reach over the edge, as a part of the square, and by how much the picture grows each time.</summary>
    const float Farthest = 3 / 8f, Step = 1 / 8f;

    static readonly Rectangle square = new(0, 0, 1, 1);

    /// <summary>The number of films so far. Their models stand side by side far below the world, each at its own place.</summary>
    static readonly PerGame<int> taken = new(static () => 0);

    GameObject? stage;
    Camera eye = null!;
    Texture? picture;

    /// <summary>What is filmed, in parts of the square: as much more as the model has needed so far.</summary>
    Rectangle view;

    public Func<GameObject>? Model;

    /// <summary>How many metres fill the height of the picture. If not set, the model fills the picture.</summary>
    public float? Metres;

    /// <summary>For a model that is smaller than its mesh, like a baby animal.</summary>
    public float Enlarged = 1;
    public float TurnedDegrees = 200;
    public int Pixels = 640;
    public Hue? Podium;

    /// <summary>How far the model may rise over the square, as a part of its height. One that is higher is made smaller.</summary>
    public float Above = Farthest;

    /// <summary>For a template the model must come from a static lambda. Or call <see cref="Show"/> once the screen is open.</summary>
    public static GameObject Of(string name, float size, Func<GameObject>? model = null, Action<Film>? setup = null)
    {
        return Kit.Box(name).Sized(size, size).And<Film>(f =>
        {
            (f.Model, f.Pixels, f.TakesTouches) = (model, (int)MathF.Min(size * 1.25f, LargestPixels), false);
            setup?.Invoke(f);
        });
    }

    /// <summary>Replaces the model.</summary>
    public void Show(Func<GameObject> model)
    {
        Model = model;
        if (Object.Shown) Begin();
    }

    /// <summary>A component of the model that is filmed now.</summary>
    public T? Filmed<T>() where T : class => stage.Live?.GetInChildren<T>();

    public override void OnEnable()
    {
        base.OnEnable();
        Begin();
    }

    void Begin()
    {
        End();
        if (Model is null) return;
        var model = Model();
        foreach (var moves in model.All<Animator>(hidden: true)) moves.RealTime = true;
        Fit(model);
        var place = new Vector3(taken.Value++ % Places * MetresApart, -3000, 0);
        stage = Scene.Add(new GameObject("film") { LocalPosition = place }.With(model, Eye()));
        if (Podium is { } hue) stage.Add(Trovano.Podium.Build(hue));
        See(square);
    }

    public override void OnDisable() => End();

    void End()
    {
        stage.Live?.DestroyNow();
        picture?.Release();
        (stage, picture) = (null, null);
    }

    // After all that moves the model, so that the picture has grown before it is drawn.
    public override void OnAfterUpdate()
    {
        if (!stage.Alive) return;
        var (low, high) = Reach();
        if (high.Y > 1 + Above)
        {
            float smaller = (1 + Above - GroundAt) / (high.Y - GroundAt);
            var model = stage.Child(0);
            (model.LocalScale, model.LocalPosition) = (model.LocalScale * smaller, model.LocalPosition * smaller);
            (low, high) = Reach();
        }
        var min = Vector2.Min(view.Min, -Beyond(-low));
        var max = Vector2.Max(view.Max, square.Max + Beyond(high - square.Max));
        if (min != view.Min || max != view.Max) See(new(min, max - min));

        static Vector2 Beyond(Vector2 edge) =>
            Vector2.Min(new(Farthest), new Vector2(MathF.Ceiling(edge.X / Step), MathF.Ceiling(edge.Y / Step)) * Step);
    }

    /// <summary>The lower left and the upper right corner of what is on the stage, in parts of the square.</summary>
    (Vector2 Low, Vector2 High) Reach()
    {
        var seen = Extent(stage!, eye.View);
        return (view.Centre + new Vector2(seen.Min.X, seen.Min.Y), view.Centre + new Vector2(seen.Max.X, seen.Max.Y));
    }

    /// <summary>The box round all that is shown of an object.</summary>
    static Bounds Extent(GameObject o, in Matrix4x4 view)
    {
        var seen = o.Get<MeshRenderer>() is { Enabled: true, Visible: true } part ? part.Posed(view) : Bounds.Empty;
        foreach (var child in o.Children)
            if (child.Shown) seen = seen.With(Extent(child, view));
        return seen;
    }

    /// <summary>Films this much from now on. The picture is made anew, and a pixel stays as large as it was.</summary>
    void See(Rectangle part)
    {
        picture?.Release();
        (view, picture) = (part, new((int)(Pixels * part.Width), (int)(Pixels * part.Height)));
        var aside = part.Centre - square.Centre;
        var own = eye.Object;
        own.LocalPosition = new Vector3(0, square.Centre.Y - GroundAt, 0) - own.Forward * 3 + own.Right * aside.X + own.Up * aside.Y;
        (eye.Target, eye.OrthographicSize) = (picture, part.Height / 2);
    }

    protected override void Draw(Pen pen)
    {
        if (picture is null) return;
        float size = MathF.Min(pen.Box.Width, pen.Box.Height);
        pen.Picture(picture, new(pen.Box.Centre + (view.Min - square.Centre) * size, view.Size * size), tint: Colour);
    }

    /// <summary>The camera. It looks a little from above.</summary>
    GameObject Eye() => new GameObject("camera") { LocalEuler = new(EyeDownDegrees, 0, 0) }.And<Camera>(c =>
    {
        (eye, c.Clear, c.Background, c.Light) = (c, ClearMode.Colour, Colour.Clear, Lighting.Of("Portrait"));
        (c.Orthographic, c.Far, c.Depth) = (true, 6, -1);
    });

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
