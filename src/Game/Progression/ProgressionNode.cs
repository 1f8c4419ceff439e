namespace Trovano;

/// <summary>One step of the progression chain.</summary>
public sealed record ProgressionNode(int nodeType, GenusName[] genusNames)
{
    public bool BringsPens => nodeType is 0 or 1;
}
