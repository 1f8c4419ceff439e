/*
 * Builds one mesh of overlapping boxes as steps and replaces the current Environment with a
 * fogless sky, while Place gives the matching spot for a model.
 */
namespace Trovano;

/// <summary>A coloured staircase to show models on, one row above the other.</summary>
static class Stand
{
    public const float StepHeight = 1.9f, StepDepth = 5;

    static readonly string[] colours = ["#e8c98a", "#a9cf86", "#8fc0dc", "#e8a8a0", "#c0a8dc"];

    public static GameObject Build(int steps)
    {
        Environment.Current = new() { FogDensity = 0, SkyTop = Colour.Hex("#bfe3f7"), SkyHorizon = Colour.Hex("#e8f2f4"), SunDirection = new(-0.5f, 0.9f, -0.55f) };
        var clay = new MeshBuilder { Grain = 0 };
        // Height and depth grow by the same constants as in Place, where step 2 gives 3.8 and 10.
        // Colours repeat from the sixth step.
        for (int i = 0; i < steps; i++) clay.Box(new(0, i * StepHeight - 5, (i - 0.5f) * StepDepth + 20), new(60, 5, 20), i % colours.Length, 0.05f);
        var stand = new GameObject("stand");
        stand.Add<MeshRenderer>(r => (r.Mesh, r.Skin, r.CastsShadow) = (clay.Build("stand"), Skin.Of("stand", colours), false));
        return stand;
    }

    public static Vector3 Place(int step, float x) => new(x, step * StepHeight, step * StepDepth);
}
