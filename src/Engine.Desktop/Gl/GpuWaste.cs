using System.Collections.Concurrent;

namespace Engine.Desktop;

/// <summary>Collects what can be deleted from the graphics card. It is deleted later, on the thread that draws.</summary>
static unsafe class GpuWaste
{
    public enum Thing { Texture, Framebuffer, Renderbuffer, Buffer }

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
            switch (item.Thing)
            {
                case Thing.Texture: Gl.DeleteTextures(1, &id); break;
                case Thing.Framebuffer: Gl.DeleteFramebuffers(1, &id); break;
                case Thing.Renderbuffer: Gl.DeleteRenderbuffers(1, &id); break;
                case Thing.Buffer: Gl.DeleteBuffers(1, &id); break;
            }
        }
    }
}
