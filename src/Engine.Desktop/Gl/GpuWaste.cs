using System.Collections.Concurrent;

namespace Engine.Desktop;

/// <summary>Whatever the graphics card may forget. It is told so on the thread that draws.</summary>
static unsafe class GpuWaste
{
    public enum Thing { Buffer, VertexArray, Texture }

    static readonly ConcurrentQueue<(Thing Thing, uint Id)> waste = new();

    public static void Add(Thing thing, uint id)
    {
        if (id != 0) waste.Enqueue((thing, id));
    }

    public static void Clear()
    {
        while (waste.TryDequeue(out var item))
        {
            uint id = item.Id;
            if (item.Thing == Thing.Buffer) Gl.DeleteBuffers(1, &id);
            else if (item.Thing == Thing.VertexArray) Gl.DeleteVertexArrays(1, &id);
            else Gl.DeleteTextures(1, &id);
        }
    }
}
