namespace Trovano;

/// <summary>A page with models on coloured plinths, and captions. Places and sizes are in pixels, from the upper left corner of the page.</summary>
sealed class Showcase
{
    const float PixelsAMetre = 80, EyeMetres = 70, PlinthMetres = 0.3f;
    const int Sides = 12;

    static readonly Colour paper = Colour.Hex("#f5f4f1"), bluePaper = Colour.Hex("#d3e5f2");
    static readonly string[] pastels = ["#7fcdbb", "#9fd184", "#7fc0e0", "#eba5a0", "#c0a5e4", "#ecc48c"];

    static readonly Lighting light = new()
    {
        FogDensity = 0,
        SunDirection = new(-0.42f, 1.1f, -0.42f),
        SunPower = 1.08f,
        SkyLight = Colour.Hex("#c4c4f4"),
        SkyLightPower = 0.8f,
        GroundLight = Colour.Hex("#f0d8c4"),
        GroundLightPower = 0.7f,
        Saturation = 1.06f,
        Corners = Colour.White,
    };

    readonly Camera camera;
    readonly Vector2 size;
    readonly float pitch;

    public GameObject Models { get; } = new("showcase");
    public GameObject Captions { get; } = Kit.Box("captions").Fill();

    public Showcase(Camera camera, Vector2 size, float pitchDegrees)
    {
        (this.camera, this.size, pitch) = (camera, size, float.DegreesToRadians(pitchDegrees));
        Environment.Current = light;
        (camera.Clear, camera.Background) = (ClearMode.Colour, paper);
        (camera.Orthographic, camera.OrthographicSize) = (true, size.Y / 2 / PixelsAMetre);
        camera.Position = new Vector3(0, MathF.Sin(pitch), -MathF.Cos(pitch)) * EyeMetres;
        camera.Object.LookAt(Vector3.Zero);
        Captions.And<Canvas>(c => c.Design = size);
    }

    /// <summary>Adds an oval plinth. The place is the middle of its top; each number gives another colour.</summary>
    public void Plinth(Vector2 at, float wide, float deep, int colour)
    {
        Vector3 Rim(int corner, float share, float height)
        {
            var (sine, cosine) = MathF.SinCos((corner + 0.5f) * MathF.Tau / Sides);
            // Squarer than an oval, so that two animals fit on it side by side.
            static float Blunt(float value) => MathF.CopySign(MathF.Pow(MathF.Abs(value), 0.6f), value);
            return new Vector3(Blunt(sine) * wide, 0, Blunt(cosine) * deep) * (share / 2 / PixelsAMetre) + Vector3.UnitY * height;
        }

        ReadOnlySpan<(float Share, float Height)> outline = [(0, 0), (0.97f, 0), (1, -0.05f), (1, -PlinthMetres), (0, -PlinthMetres)];
        var facets = new Facets();
        for (int i = 0; i < Sides; i++)
            for (int k = 0; k < outline.Length - 1; k++)
            {
                var (upper, lower) = (outline[k], outline[k + 1]);
                facets.Add(colour % pastels.Length, Rim(i, upper.Share, upper.Height), Rim(i, lower.Share, lower.Height),
                    Rim(i + 1, lower.Share, lower.Height), Rim(i + 1, upper.Share, upper.Height));
            }
        var clay = new MeshBuilder { Grain = 0, Softness = 0 };
        clay.Add(facets);
        var plinth = Models.Add(new GameObject("plinth"));
        plinth.Add<MeshRenderer>(r => (r.Mesh, r.Skin, r.CastsShadow) = (clay.Build("plinth"), Skin.Of("plinth", pastels), false));
        plinth.Position = Ground(at);
    }

    /// <summary>
    /// Places a model at a size at which it fits into a box. With sizedAs the size is chosen for that model instead, so that two can be
    /// compared.
    /// </summary>
    public GameObject Put(GameObject model, Vector2 at, float turnDegrees, Vector2 box, float lifted = 0, GameObject? sizedAs = null)
    {
        var body = (sizedAs ?? model).Get<MeshRenderer>()!.Mesh!.Bounds;
        float scale = Fit(body.Size, turnDegrees, box / PixelsAMetre);
        Stand(model, at, turnDegrees, scale * PixelsAMetre, lifted);
        model.Position -= model.Forward * body.Centre.Z * scale;
        return model;
    }

    /// <summary>Places a model at a given scale, so that several have the same.</summary>
    public GameObject Stand(GameObject model, Vector2 at, float turnDegrees, float pixelsAMetre, float lifted = 0)
    {
        Models.Add(model);
        model.LocalScale *= pixelsAMetre / PixelsAMetre;
        model.Euler = new(0, turnDegrees, 0);
        model.Position = Ground(at) + Vector3.UnitY * lifted / PixelsAMetre;
        // The camera is far away, but the models must show all details.
        foreach (var renderer in model.All<MeshRenderer>(hidden: true)) renderer.FarMesh = null;
        return model;
    }

    /// <summary>Chooses a blue page for a white animal, which could not be seen on white.</summary>
    public void ChoosePaperFor(Colour coat)
    {
        const float pale = 0.7f;
        if (coat is { R: > pale, G: > pale, B: > pale }) camera.Background = bluePaper;
    }

    /// <summary>The colours of plinths, beginning with those that a coat stands out from best.</summary>
    public static int[] ColoursAgainst(Colour coat)
    {
        static Vector3 Hue(Colour colour) => Vector3.Normalize(new(colour.R, colour.G, colour.B));
        return [.. Enumerable.Range(0, pastels.Length).OrderBy(i => Vector3.Dot(Hue(Colour.Hex(pastels[i])), Hue(coat)))];
    }

    public void Caption(string words, Vector2 at, TextStyle style, float wide = 340) =>
        Captions.Add(Kit.Text("caption", words, style).At(Anchor.Centre, at.X - size.X / 2, size.Y / 2 - at.Y, wide, style.Size * 1.5f));

    float Fit(Vector3 body, float turnDegrees, Vector2 box)
    {
        // A body seen from above is about an oval: the corners of its box are empty.
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(turnDegrees));
        float across = new Vector2(body.X * cosine, body.Z * sine).Length(), away = new Vector2(body.X * sine, body.Z * cosine).Length();
        return MathF.Min(box.X / across, box.Y / (body.Y * MathF.Cos(pitch) + away / 2 * MathF.Sin(pitch)));
    }

    Vector3 Ground(Vector2 at) =>
        (camera.Object.Right * (at.X - size.X / 2) + Vector3.UnitZ * (size.Y / 2 - at.Y) / MathF.Sin(pitch)) / PixelsAMetre;
}
