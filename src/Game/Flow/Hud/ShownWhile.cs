namespace Trovano;

/// <summary>Put on a screen: one of its parts is shown by this rule alone. The part itself could not ask, for it sleeps while it is hidden.</summary>
public sealed class ShownWhile : Component
{
    public GameObject Part = null!;
    public Func<bool> Rule = static () => true;

    public override void OnEnable() => OnUpdate();
    public override void OnUpdate() => Part.On = Rule();
}
