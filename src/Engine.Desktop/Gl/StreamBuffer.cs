namespace Engine.Desktop;

/// <summary>Numbers for the graphics card that are written anew for every picture.</summary>
sealed unsafe class StreamBuffer(uint kind)
{
    public uint Id { get; } = Gl.Make(Gl.GenBuffers);

    /// <summary>Leaves it bound.</summary>
    public void Send<T>(ReadOnlySpan<T> items) where T : unmanaged
    {
        Gl.BindBuffer(kind, Id);
        // Fresh room each time, or the driver would wait until the last picture is through with the old one.
        fixed (T* start = items) Gl.BufferData(kind, items.Length * sizeof(T), start, Gl.StreamDraw);
    }
}
