/*
 * Writes a model to a binary file and reads it back, for ModelStore to keep on the disk. Both
 * methods must name the same fields in the same order, as nothing in the data marks them.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A mesh and, if it moves, its joints.</summary>
public sealed record Model(Mesh Mesh, Skeleton? Skeleton = null)
{
    internal void Write(BinaryWriter file)
    {
        file.Write(Mesh.Name);
        file.Write(Mesh.Vertices.Length);
        file.Write(Mesh.Indices.Length);
        // The raw memory of the vertices, so the layout of Vertex is part of the format.
        file.Write(MemoryMarshal.AsBytes(Mesh.Vertices.AsSpan()));
        file.Write(MemoryMarshal.AsBytes(Mesh.Indices.AsSpan()));
        file.Write(Skeleton is not null);
        if (Skeleton is null) return;
        // No lengths are written here: Read fills the arrays that a new Skeleton brings, so their
        // sizes must match.
        file.Write(MemoryMarshal.AsBytes(Skeleton.Pivots.AsSpan()));
        file.Write(MemoryMarshal.AsBytes(Skeleton.Parents.AsSpan()));
    }

    internal static Model Read(BinaryReader file)
    {
        string name = file.ReadString();
        var vertices = new Vertex[file.ReadInt32()];
        var indices = new int[file.ReadInt32()];
        // Throws if the file ends too early, rather than leaving vertices at zero.
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(vertices.AsSpan()));
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(indices.AsSpan()));
        var mesh = new Mesh(name, vertices, indices);
        if (!file.ReadBoolean()) return new(mesh);
        var skeleton = new Skeleton();
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(skeleton.Pivots.AsSpan()));
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(skeleton.Parents.AsSpan()));
        return new(mesh, skeleton);
    }
}
