using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Megabytes of memory that are needed for a moment, while a mesh is simplified. They are outside of the garbage collector's heap, which would
/// keep them for another half a minute. Parts that are never written to cost nothing.
/// </summary>
sealed unsafe class Scratch(int size) : IDisposable
{
    const int Line = 16;

    readonly byte* start = (byte*)NativeMemory.AllocZeroed((nuint)size);
    int taken;

    /// <summary>Takes a part of the memory, filled with zeros. It can be used until the whole is disposed.</summary>
    public Span<T> Take<T>(int count) where T : unmanaged
    {
        int from = taken;
        taken = checked(from + (count * sizeof(T) + Line - 1) / Line * Line);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(taken, size);
        return new(start + from, count);
    }

    public void Dispose() => NativeMemory.Free(start);
}
