namespace Trovano;

/// <summary>What may stand in the place of something else, and how often it does.</summary>
public class ObjectReplacement<T>
{
    public float replacementPercentage;
    public List<T> objects = [];

    public bool HasObjects() => objects is { Count: > 0 };
}
