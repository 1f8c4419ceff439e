using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Megabytes for a moment's work on a mesh. They lie outside of the garbage collector's heap, which would go on holding them for
/// the next half a minute. What is not written to costs nothing.
/// </summary>
sealed unsafe class Scratch(int size) : IDisposable
{
    const int Line = 16;

    readonly byte* start = (byte*)NativeMemory.AllocZeroed((nuint)size);
    int taken;

    /// <summary>All zero, and good until the whole is disposed of.</summary>
    public Span<T> Take<T>(int count) where T : unmanaged
    {
        int from = taken;
        taken = checked(from + (count * sizeof(T) + Line - 1) / Line * Line);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(taken, size);
        return new(start + from, count);
    }

    public void Dispose() => NativeMemory.Free(start);
}
