namespace Trovano;

/// <summary>The metres of this run in the pause menu. They must be the same as in the counter at the top.</summary>
public sealed class RunMetres : Component
{
    /// <summary>At once, or the metres of an earlier pause would be seen for a moment.</summary>
    public override void OnEnable() => OnUpdate();

    public override void OnUpdate() => Get<Text>()?.Write($"{GM.Instance.RunMetres:n0} {Texts.Get("Meter")}");
}
