namespace Trovano;

/// <summary>The global edition asks for other amounts at some levels of the airship.</summary>
public sealed class ShipUpgradeTermReplace : Component
{
    [Template("Ostrix/Prefabs/Manager/ShipUpgradeTermReplaceManager")]
    static GameObject Build() => new GameObject("ShipUpgradeTermReplaceManager").And<ShipUpgradeTermReplace>();
}
