using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Whatever can be destroyed: an object of the scene or a component on it.</summary>
public abstract class Node
{
    internal bool Gone;

    /// <summary>While a template is copied: the copy that stands for this node.</summary>
    internal Node? Twin;

    internal virtual Node CloneShallow() => (Node)MemberwiseClone();
}

public static class Nodes
{
    extension([NotNullWhen(true)] Node? node)
    {
        /// <summary>False for none and for the destroyed, so it may be asked of any reference that was kept.</summary>
        public bool Alive => node is { Gone: false };
    }

    extension<T>(T? node) where T : Node
    {
        /// <summary>The node itself, or none once it is destroyed, so that ?. and ?? mean what they say.</summary>
        public T? Live => node is { Gone: false } ? node : null;
    }
}
