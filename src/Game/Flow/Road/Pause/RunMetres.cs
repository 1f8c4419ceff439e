namespace Trovano;

/// <summary>A text that says, whenever it appears, how far the run has come.</summary>
public sealed class RunMetres : Component
{
    public override void OnEnable() => Get<Text>()?.Write($"{GM.Instance.RunMetres:n0} {Texts.Get("Meter")}");
}
