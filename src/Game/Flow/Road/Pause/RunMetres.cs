namespace Trovano;

/// <summary>How far the run has come, beside the counter at the top, which must say the same.</summary>
public sealed class RunMetres : Component
{
    public override void OnUpdate() => Get<Text>()?.Write($"{GM.Instance.RunMetres:n0} {Texts.Get("Meter")}");
}
