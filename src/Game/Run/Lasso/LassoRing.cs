namespace Trovano;

/// <summary>Shows on the ground how far the lasso reaches, and lights up when somebody is within.</summary>
public sealed class LassoRing : Component
{
    const int Dashes = 22;
    const float Width = 0.34f, TurnDegrees = 40;
    static readonly Colour calm = Colour.Hex("#fff3cc").WithAlpha(0.5f), ready = Colour.Hex("#b8ff5a").WithAlpha(0.95f);

    float turned;

    public override void OnUpdate()
    {
        turned += TurnDegrees * Time.RealStep;
        Object.LocalEuler = new(0, turned, 0);
        if (Get<MeshRenderer>() is not { } ring) return;
        bool caught = Player.Instance.landingRange.Live?.targetedAnimal is not null;
        (ring.Tint, ring.Alpha) = (caught ? ready : calm, caught ? ready.A : calm.A);
    }

    public static GameObject Build(float radius) => new GameObject("lassoRing") { LocalPosition = new(0, 0.08f, 0) }
        .And<MeshRenderer>(r => (r.Mesh, r.Matter, r.CastsShadow) = (new("lasso ring", () => Make(radius)), Matter.Light, false))
        .And<LassoRing>();

    static (Vertex[], int[]) Make(float radius)
    {
        var builder = new MeshBuilder { Softness = 1, Grain = 0 };
        var facets = new Facets();
        const int partsOfADash = 3;
        for (int i = 0; i < Dashes * partsOfADash; i++)
        {
            float dash = MathF.Tau / Dashes, from = i / partsOfADash * dash + i % partsOfADash * dash * 0.2f, to = from + dash * 0.2f;
            Vector3 a = At(from), b = At(to);
            facets.Add(0, a * radius, b * radius, b * (radius - Width), a * (radius - Width));
        }
        builder.Add(facets, closed: false);
        var mesh = builder.Build("lasso ring");
        return (mesh.Vertices, mesh.Indices);

        static Vector3 At(float angle) => new(MathF.Sin(angle), 0, MathF.Cos(angle));
    }
}
