namespace Trovano;

/// <summary>A bank of the far track. It never changes at once: it rises, sinks, and slides sideways when the track gets wider.</summary>
public sealed class FarTile : Component
{
    const float SlideMetresPerSecond = 14;

    public readonly record struct Look(Mesh Mesh, Skin Skin, Vector3 At);

    MeshRenderer renderer = null!;
    Look? wanted;
    float grown;

    public static GameObject Build(int side) =>
        new GameObject("far tile") { LocalScale = new(side, 1, 1) }.And<MeshRenderer>(static r => r.CastsShadow = false).And<FarTile>();

    public override void OnCreate() => renderer = Get<MeshRenderer>()!;

    /// <summary>Sets what the tile will look like from the next frame on. With null it sinks and goes.</summary>
    public void Become(Look? look) => (wanted, Enabled) = (look, true);

    public override void OnUpdate()
    {
        if (grown == 0 && wanted is { } next) (renderer.Mesh, renderer.Skin, Position) = (next.Mesh, next.Skin, next.At);
        bool stays = wanted is { } look && look.Mesh == renderer.Mesh && look.At.Z == Position.Z;
        grown = Math.Clamp(grown + (stays ? Time.Step : -Time.Step) / Rising.GrowSeconds, 0, 1);
        Object.LocalScale = Object.LocalScale with { Y = Rising.HeightAt(grown) };
        renderer.Visible = grown > 0;

        float aside = stays ? wanted!.Value.At.X - Position.X : 0, step = SlideMetresPerSecond * Time.Step;
        Position += new Vector3(Math.Clamp(aside, -step, step), 0, 0);
        Enabled = wanted is null ? grown > 0 : grown < 1 || MathF.Abs(aside) > step;
    }
}
