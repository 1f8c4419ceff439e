using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Instancing: copies of meshes, sorted so that a whole herd can be drawn with one call.</summary>
sealed unsafe class Batch
{
    /// <summary>What must be the same for all copies in one call. Mirrored copies are separate, because their corners run the other way round.</summary>
    readonly record struct Manner(bool Mirrored, Movement Movement, MeshPage Page);

    /// <param name="Copy">The copy's index in the order in which the copies were added.</param>
    readonly record struct Entry(Manner Manner, GpuMesh Mesh, Detail Detail, float Distance, int Copy);

    const int Usual = 512;

    readonly List<Entry> entries = new(Usual);
    readonly List<Copy> added = new(Usual), sorted = new(Usual);
    readonly DrawList list = new();
    readonly StreamBuffer buffer = new(Gl.ArrayBuffer);

    public bool IsEmpty => entries.Count == 0;

    /// <param name="distance">The distance from the camera. Nearer copies of a mesh are drawn first.</param>
    public void Add(GpuMesh mesh, in Copy copy, bool mirrored, bool stiff = false, float distance = 0, Detail detail = Detail.Whole)
    {
        entries.Add(new(new(mirrored, mesh.MovementOf(copy, stiff), mesh.Page), mesh, detail, distance, added.Count));
        added.Add(copy);
    }

    public void Clear()
    {
        entries.Clear();
        added.Clear();
    }

    public void Draw(MeshShaders shaders, in Frustum picture)
    {
        if (IsEmpty) return;
        entries.Sort(AnimalsFirst);
        Send();
        var copies = CollectionsMarshal.AsSpan(sorted);
        for (int first = 0, next = 0; first < entries.Count; first = next)
        {
            var (manner, mesh, detail, _, _) = entries[first];
            while (next < entries.Count && entries[next].Mesh == mesh && entries[next].Detail == detail && entries[next].Manner == manner) next++;
            mesh.Order(list, copies[first..next], first, manner.Movement, picture, detail);
            if (next < entries.Count && entries[next].Manner == manner) continue;
            shaders.Use(manner.Movement);
            Gl.FrontFace(manner.Mirrored ? Gl.CounterClockwise : Gl.Clockwise);
            list.Draw(manner.Page, buffer);
        }
        Gl.FrontFace(Gl.Clockwise);
        Gl.BindVertexArray(0);
    }

    // The ground is drawn after the animals: so the pixels that they hide are never computed.
    static int AnimalsFirst(Entry a, Entry b)
    {
        if (a.Manner.Movement != b.Manner.Movement) return b.Manner.Movement - a.Manner.Movement;
        if (a.Manner.Mirrored != b.Manner.Mirrored) return a.Manner.Mirrored ? 1 : -1;
        if (a.Manner.Page != b.Manner.Page) return a.Manner.Page.Number - b.Manner.Page.Number;
        if (a.Mesh != b.Mesh) return a.Mesh.Number - b.Mesh.Number;
        if (a.Detail != b.Detail) return a.Detail - b.Detail;
        return a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Copy - b.Copy;
    }

    void Send()
    {
        sorted.Clear();
        foreach (var entry in entries) sorted.Add(added[entry.Copy]);
        buffer.Send<Copy>(CollectionsMarshal.AsSpan(sorted));
    }
}
