namespace Trovano;

/// <summary>Parts of an airship that appear with one of its levels.</summary>
public sealed record ShipLevelUpgradeItems(params GameObject[] items) : ICopied
{
    public object CopyFor(Func<Node, Node> led) => new ShipLevelUpgradeItems([.. items.Select(i => (GameObject)led(i))]);
}
