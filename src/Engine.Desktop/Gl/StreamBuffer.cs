namespace Engine.Desktop;

/// <summary>A buffer on the graphics card that is filled anew for every picture.</summary>
sealed unsafe class StreamBuffer(uint kind)
{
    public uint Id { get; } = Gl.Make(Gl.GenBuffers);

    /// <summary>Replaces the content. The buffer stays bound.</summary>
    public void Send<T>(ReadOnlySpan<T> items) where T : unmanaged
    {
        Gl.BindBuffer(kind, Id);
        // The buffer gets new memory each time. Otherwise the driver would wait until the last picture no longer needs the old content.
        fixed (T* start = items) Gl.BufferData(kind, items.Length * sizeof(T), start, Gl.StreamDraw);
    }
}
