namespace Trovano;

/// <summary>What festivals put beside obstacles, on top of them, hang from them, and set into places of its own.</summary>
public sealed class GreebleReplacements
{
    public sealed class ObjectReplacement : ObjectReplacement<GameObject>;

    public readonly ObjectReplacement ground = new(), raised = new(), hanging = new(), banks = new(), fixedOrder = new();

    public bool HasContent => ground.HasObjects() || raised.HasObjects() || hanging.HasObjects() || banks.HasObjects() || fixedOrder.HasObjects();
}

/// <summary>Those of one world only.</summary>
public sealed class GreebleReplacementsData
{
    public Area area = Area.None;
    public GreebleReplacements? greebleReplacements;
}
