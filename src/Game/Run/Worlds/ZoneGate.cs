namespace Trovano;

/// <summary>
/// Builds the gate between two zones. Its board and its ribbon bear the name of the next zone, and below it the grounds of the two zones
/// meet.
/// </summary>
static class ZoneGate
{
    public const string Prop = "gate";

    const float MetresOfAUnit = 0.01f;

    // Where the gate has its ribbon and its board. The camera passes below them.
    static readonly Vector3 ribbonAt = new(0, 13.75f, -0.7f), boardAt = new(0, 16, -1.2f);

    /// <summary>A gate is drawn in the last row of its piece, so the next zone begins half a row behind it.</summary>
    static readonly Vector3 border = new(0, 0, PiecePlan.Length / 2f);

    [Template("Worlds/{area}/Gates/gate")]
    static GameObject Build(string area)
    {
        var plan = WorldPlan.Of(area);
        var gate = Scenery.Build(plan.Place, plan.Zones[0], Prop);
        return gate.And<ZoneTransition>(sign =>
        {
            sign.transitionText = Lettering(gate, ribbonAt, 2350, 100);
            sign.boardText = Lettering(gate, boardAt, 1220, 230);
            sign.board = Part("gateBoard");
            (sign.oldGround, sign.newGround) = (Ground("groundLeft"), Ground("groundEntered"));
        });

        MeshRenderer Part(string prop) => gate.Add(Scenery.Build(plan.Place, plan.Zones[0], prop)).Get<MeshRenderer>()!;

        MeshRenderer Ground(string prop)
        {
            var ground = Part(prop);
            (ground.Object.LocalPosition, ground.CastsShadow) = (border, false);
            return ground;
        }
    }

    static Text Lettering(GameObject gate, Vector3 at, float width, float height)
    {
        var text = Kit.Text("Zone Title", "", Theme.Hero.At(height * 0.8f)).Fill().BestFit();
        var canvas = Kit.Box("lettering").Sized(width, height).And<Canvas>(static c => c.Space = CanvasSpace.World).With(text);
        (canvas.Layer, canvas.LocalPosition, canvas.LocalScale) = (Layers.Default, at, new(MetresOfAUnit));
        gate.Add(canvas);
        return text.Get<Text>()!;
    }
}
