using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Anything that can be destroyed: an object of the scene or a component.</summary>
public abstract class Node
{
    internal bool Gone;

    /// <summary>The copy of this node, while the template that it belongs to is being copied.</summary>
    internal Node? Twin;

    internal virtual Node CloneShallow() => (Node)MemberwiseClone();
}

public static class Nodes
{
    extension([NotNullWhen(true)] Node? node)
    {
        /// <summary>Whether the node exists and was not destroyed. It may be asked of any stored reference, even of null.</summary>
        public bool Alive => node is { Gone: false };
    }

    extension<T>(T? node) where T : Node
    {
        /// <summary>The node itself, or null if it was destroyed, so that ?. and ?? work with it.</summary>
        public T? Live => node is { Gone: false } ? node : null;
    }
}
