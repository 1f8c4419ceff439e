namespace Trovano;

static class VisitorTemplates
{
    const float DeckHeight = 0.1f;

    /// <summary>Visitors are larger than life, or they would be specks for the camera above the ship.</summary>
    public const float Size = 2;

    static readonly PerGame<AnimatorController[]> moves = new(static () => [.. Enum.GetValues<Stroll>().Select(VisitorMoves.Controller)]);

    public static AnimatorController MovesOf(Stroll stroll) => moves.Value[(int)stroll];

    /// <summary>Reads the looks of all people who may come aboard, while the game goes on.</summary>
    public static Task Prepare() => PeopleLook.Prepare(PeopleLook.All("Visitors/"));

    [Template("Scene/VisitorPathManager")]
    static GameObject Build() => new GameObject("VisitorPathManager").And<VisitorPathManager>(static m =>
    {
        m.pathNodePrefab = new GameObject("pathNode").And<VisitorPathNode>();
        m.carriagePrefab = new GameObject("carriage").And<PunterCarriage>();
        m.punterPrefab = Visitor("visitor", "Visitors/adult1");
        m.celebPrefab = Visitor("celebrity", "Visitors/celebrity1");
        m.bodyGuardPrefab = Visitor("bodyguard", "Visitors/bodyguard1");
    });

    static GameObject Visitor(string name, string person)
    {
        var visitor = new GameObject(name);
        var model = visitor.Add(new GameObject("size") { LocalScale = new(Size) }).Add(PeopleLook.Build(person));
        // So many small people need no real shadow: a round spot is enough.
        model.Get<MeshRenderer>()!.CastsShadow = false;
        visitor.Add<Disc>(static d => (d.Size, d.GroundHeight) = (new(1.1f * Size), DeckHeight));
        var flashes = visitor.Add(new GameObject("flashes")).Add<Particles>(static p => p.Style = ParticleStyle.Of("Stars"));
        flashes.LocalPosition = new(0, 1.6f * Size, 0);
        flashes.Object.On = false;
        return visitor.And<Punter>(p =>
        {
            (p.modelObject, p.cameraPFX, p.helmet) = (model, flashes, Helmet.PutOn(model));
            p.moves = model.Add<Animator>(static a => a.Controller = MovesOf(Stroll.Walk));
            (p.adultArray, p.kidArray) = (PeopleLook.All("Visitors/adult"), PeopleLook.All("Visitors/kid"));
            (p.segwayArray, p.execArray) = (PeopleLook.All("Visitors/segway"), PeopleLook.All("Visitors/exec"));
        });
    }
}
