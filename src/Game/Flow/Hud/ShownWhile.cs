namespace Trovano;

/// <summary>
/// Sits on a screen and shows one of its parts only while a rule is true. The part cannot check that itself, because hidden objects aren't
/// updated.
/// </summary>
public sealed class ShownWhile : Component
{
    public GameObject Part = null!;
    public Func<bool> Rule = static () => true;

    public override void OnEnable() => OnUpdate();
    public override void OnUpdate() => Part.On = Rule();
}
