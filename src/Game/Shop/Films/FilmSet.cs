namespace Trovano;

/// <summary>
/// The set of a film, far below the world: a stretch of track on which the star runs towards the camera. The game is paused during a film, so
/// everything here moves by real time.
/// </summary>
sealed class FilmSet : Component
{
    const int Tiles = 14;
    const float Half = 13, Start = 70, MetresPerSecond = 11, Apart = 600;

    /// <summary>Where the camera stands relative to the star, in multiples of its size. It looks back at the star.</summary>
    static readonly Vector3 eyeAt = new(-0.7f, 0.8f, 2.5f);

    /// <summary>How far below the star the camera looks, so that the star is in the upper part of the picture, where no text covers it.</summary>
    const float LooksBelow = 0.28f;

    static readonly PerGame<int> taken = new(static () => 0);

    GameObject herd = null!;

    /// <summary>Makes everything that takes long on other threads, while the game goes on.</summary>
    public static Task Prepare(FilmPlot film) => Task.WhenAll(
        [.. film.Herd.Append(film.Star).Distinct().Select(AnimalLook.Prepare), AnimalLook.Prepare(film.Star, film.Skin), Task.Run(() =>
        {
            foreach (var part in LayOut(film)) _ = part.Mesh.Bounds;
            _ = Ground(film).Bounds;
        })]);

    public static GameObject Build(FilmPlot film, Texture picture)
    {
        var set = new GameObject("film set") { LocalPosition = new(Apart * (1 + taken.Value++ % 16), -3000, 0) };
        var ground = set.Add(new GameObject("ground"));
        Scenery.Show(ground, Ground(film), farMesh: null, Scenery.Skin(film.Place, film.Zone, Paint.Land)).CastsShadow = false;
        foreach (var (mesh, paint, at, scale, turn) in LayOut(film))
        {
            var part = set.Add(new GameObject("part") { LocalPosition = at, LocalScale = scale, LocalEuler = new(0, turn, 0) });
            Scenery.Show(part, mesh, farMesh: null, Scenery.Skin(film.Place, film.Zone, paint)).CastsShadow = paint != Paint.Far;
        }
        var herd = set.Add(new GameObject("herd") { LocalPosition = new(0, 0, Start) });
        herd.Add(Runner(film.Star, default, film.Skin));
        foreach (var (i, species) in film.Herd.Index()) herd.Add(Runner(species, new((i % 2 * 2 - 1) * (3.4f + i * 0.9f), 0, -5.5f - i * 4.2f)));
        herd.Add(Eye(film, picture));
        return set.And<FilmSet>(f => f.herd = herd);
    }

    public override void OnUpdate() => herd.LocalPosition += new Vector3(0, 0, MetresPerSecond * Time.RealStep);

    readonly record struct Part(Mesh Mesh, Paint Paint, Vector3 At, Vector3 Scale, float Turn);

    /// <summary>Gives the same set each time, so that what was prepared is what is shown.</summary>
    static List<Part> LayOut(FilmPlot film)
    {
        var dice = new Dice((ulong)film.Name.Length);
        var parts = new List<Part>();
        string horizon = Place.Named(film.Place).Zone(film.Zone).Horizon ?? "hills";
        parts.Add(new(Scenery.Mesh(film.Place, horizon), Paint.Far, new(0, 0, Start), new(1, 1, -1), 0));
        for (int tile = 0; tile < Tiles; tile++)
            foreach (int side in (int[])[-1, 1])
                parts.Add(new(Scenery.Wall(film.Place, film.Zone, WallKind.Straight, tile + side),
                    Paint.Land, new(side * Half, 0, tile * WallTile.Length), new(-side, 1, 1), 0));
        for (int i = 0; i < film.Props.Length * 5; i++)
        {
            string prop = film.Props[i % film.Props.Length];
            var at = new Vector3((i % 2 * 2 - 1) * dice.Range(5.5f, 11f), 0, dice.Range(10f, Tiles * WallTile.Length));
            parts.Add(new(Scenery.Mesh(film.Place, prop, i), Scenery.About(film.Place, prop).Paint, at, Vector3.One, dice.Range(0f, 360f)));
        }
        return parts;
    }

    static Mesh Ground(FilmPlot film) =>
        Scenery.Ground(film.Place, film.Zone, [.. Enumerable.Range(0, Tiles + 1).Select(static i => new TrackEdge(i * WallTile.Length, -Half, Half))], 1);

    static GameObject Runner(string species, Vector3 at, string skin = "")
    {
        var animal = AnimalLook.Build(species, skin);
        animal.LocalPosition = at;
        var moves = animal.Get<Animator>()!;
        (moves.Controller, moves.RealTime) = (AnimalMoves.InTheRun(species), true);
        moves.SetFloat("runAnimScale", AnimalMoves.CyclesPerMetre(species) * MetresPerSecond);
        moves.Play("running", time: MathF.Abs(at.X * 0.37f + at.Z * 0.13f) % 1);
        return animal;
    }

    static GameObject Eye(FilmPlot film, Texture into)
    {
        var star = AnimalLook.Build(film.Star).Get<MeshRenderer>()!.Mesh!.Bounds;
        float size = MathF.Max(star.Size.Y, star.Size.X * 1.2f);
        var eye = new GameObject("camera") { LocalPosition = eyeAt * size + new Vector3(0, 0, star.Max.Z) };
        eye.LookAt(new(0, star.Centre.Y - size * LooksBelow, star.Centre.Z));
        return eye.And<Camera>(c =>
        {
            (c.Target, c.Light, c.Depth) = (into, Lighting.Of(Place.Named(film.Place).Zone(film.Zone).Light ?? film.Place), -1);
            (c.FieldOfViewDegrees, c.Far) = (46, 260);
        });
    }
}
