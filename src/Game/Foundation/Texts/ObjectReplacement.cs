namespace Trovano;

/// <summary>Things that may replace another one, and how often one of them does.</summary>
public class ObjectReplacement<T>
{
    public float replacementPercentage;
    public List<T> objects = [];

    public bool HasObjects() => objects is { Count: > 0 };
}
