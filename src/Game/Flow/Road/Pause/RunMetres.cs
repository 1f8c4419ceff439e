namespace Trovano;

/// <summary>How far the run has come, beside the counter at the top, which must say the same.</summary>
public sealed class RunMetres : Component
{
    /// <summary>At once: those of an earlier fall would flash up.</summary>
    public override void OnEnable() => OnUpdate();

    public override void OnUpdate() => Get<Text>()?.Write($"{GM.Instance.RunMetres:n0} {Texts.Get("Meter")}");
}
