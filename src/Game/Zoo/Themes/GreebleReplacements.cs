namespace Trovano;

/// <summary>Decorations that festivals put beside obstacles, on top of them, on what hangs from them, on the banks, and on doors and gates.</summary>
public sealed class GreebleReplacements
{
    public sealed class ObjectReplacement : ObjectReplacement<GameObject>;

    public readonly ObjectReplacement ground = new(), raised = new(), hanging = new(), banks = new(), fixedOrder = new();

    public bool HasContent => ground.HasObjects() || raised.HasObjects() || hanging.HasObjects() || banks.HasObjects() || fixedOrder.HasObjects();
}

/// <summary>Decorations for one world only.</summary>
public sealed class GreebleReplacementsData
{
    public Area area = Area.None;
    public GreebleReplacements? greebleReplacements;
}
