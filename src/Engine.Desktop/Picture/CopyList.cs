namespace Engine.Desktop;

/// <summary>A list that keeps its room from frame to frame.</summary>
sealed class CopyList
{
    Copy[] copies = [];

    public int Count { get; private set; }
    public ReadOnlySpan<Copy> All => copies.AsSpan(0, Count);

    public void Add(in Copy copy)
    {
        if (Count == copies.Length) Array.Resize(ref copies, Math.Max(4, Count * 2));
        copies[Count++] = copy;
    }

    public void Clear() => Count = 0;
}
