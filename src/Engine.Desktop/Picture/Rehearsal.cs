namespace Engine.Desktop;

/// <summary>
/// Compiles the shaders before they are needed. The driver does this when something is first drawn with them, so the game would stutter at the
/// first cloud of dust or the first fading animal. Therefore each way of drawing is tried once behind the first screen, one in each frame.
/// </summary>
sealed class Rehearsal(FramePainter painter)
{
    readonly record struct Role(Matter Matter, Movement Movement, Pass Pass = Pass.Solid);

    /// <summary>For how many seconds nothing is tried, so that the opening of the game moves smoothly.</summary>
    const double QuietSeconds = 0.9;

    const int PhotoSize = 16;

    /// <summary>The passes that depend on the light of the place. For them movements need not be tried again.</summary>
    static readonly Pass[] litByThePlace = [Pass.Solid, Pass.Sunlit, Pass.Glowing, Pass.Fading, Pass.FadingSunlit, Pass.InTheWay];

    readonly Queue<Role> roles = new(
    [
        .. InEveryMovement(Pass.Solid),
        .. InEveryMovement(Pass.Sunlit),
        .. InEveryMovement(Pass.Glowing),
        .. InEveryMovement(Pass.Fading),
        .. InEveryMovement(Pass.FadingSunlit),
        new(Matter.Solid, Movement.Still, Pass.InTheWay),
        new(Matter.Solid, Movement.Swaying, Pass.InTheWay),
        .. Enum.GetValues<Matter>().Where(static matter => matter != Matter.Solid).Select(static matter => new Role(matter, Movement.Still)),
        new(Matter.Light, Movement.Jointed),
    ]);

    bool isTrying;

    public bool IsOver { get; private set; }

    /// <summary>Tries the next way of drawing. Called after a picture was shown, because the next one covers what is drawn here.</summary>
    public void Continue()
    {
        if (Time.Real < QuietSeconds || IsOver) return;
        if (roles.TryDequeue(out var role))
        {
            Try(backstage => Dress(backstage, role));
            return;
        }
        Try(static backstage => backstage.Hang<Sign>());
        IsOver = true;
        SoftwareDriver.DismissCompiler();
        CodePages.Dismiss();
    }

    /// <summary>
    /// Tries everything again in a light that needs other shaders, such as that of the sea. That light is set just before a curtain opens, and
    /// the curtain stays shut until the first picture is drawn. So all shaders are compiled now, also those that would hold up the ride later.
    /// </summary>
    public void TryNewLight()
    {
        if (!IsOver || isTrying) return;
        isTrying = true;
        foreach (var pass in litByThePlace) Try(backstage => Dress(backstage, new(Matter.Solid, Movement.Still, pass)));
        isTrying = false;
        SoftwareDriver.DismissCompiler();
    }

    void Try(Action<Backstage> prepare)
    {
        using var backstage = new Backstage();
        prepare(backstage);
        painter.Draw(backstage.Camera);
        // A software driver compiles shaders again for pictures that are not the window.
        painter.Photograph(backstage.Camera, PhotoSize, PhotoSize);
    }

    static void Dress(Backstage backstage, Role role)
    {
        var actor = backstage.Show(Triangle(role.Movement), at: default);
        actor.Matter = role.Matter;
        actor.ReceivesShadow = role.Pass is not (Pass.Sunlit or Pass.FadingSunlit);
        if (role.Pass == Pass.Glowing) actor.Glow = Colour.White;
        // Puts the triangle between the camera and its subject.
        if (role.Pass == Pass.InTheWay) backstage.Camera.Subject = 2 * actor.Position - backstage.Camera.Object.Position;
        if (role.Pass is Pass.Fading or Pass.FadingSunlit) actor.Alpha = 0.5f;
        if (role.Movement is Movement.Stiff or Movement.Jointed) actor.Rig = actor.Object.Add<Rig>();
    }

    static IEnumerable<Role> InEveryMovement(Pass pass) => Enum.GetValues<Movement>().Select(movement => new Role(Matter.Solid, movement, pass));

    static Mesh Triangle(Movement movement)
    {
        float weight = movement is Movement.Swaying or Movement.Jointed ? 0.5f : 0;
        Vertex Corner(float x, float y) => Vertex.Plain(new(x, y, 0), -Vector3.UnitZ) with { Weight = weight };
        return new("rehearsal", [Corner(-2, 0), Corner(0, 4), Corner(2, 0)], [0, 1, 2, 0, 2, 1]);
    }

    /// <summary>A canvas in the world that uses every shader of canvases.</summary>
    sealed class Sign : Graphic
    {
        protected internal override void Draw(Pen pen)
        {
            pen.Plain(pen.Box, Colour.White);
            pen.Fill(pen.Box, radius: 1, Colour.White);
            pen.Arc(pen.Box.Centre, radius: 9, width: 1, from: 0, length: 1, Colour.White);
        }
    }
}
