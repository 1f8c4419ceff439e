namespace Engine.Desktop;

/// <summary>Manages the free parts of a long array. Neighbouring parts that become free are joined.</summary>
sealed class Room(int size)
{
    /// <summary>The free parts, in the order of their places.</summary>
    readonly List<(int Start, int End)> free = new(64) { (0, size) };

    public bool IsEmpty => free is [var all] && all == (0, size);

    public bool Has(int length) => FirstFit(length) >= 0;

    public int Take(int length)
    {
        int place = FirstFit(length);
        var (start, end) = free[place];
        if (start + length == end) free.RemoveAt(place);
        else free[place] = (start + length, end);
        return start;
    }

    public void Give(int start, int length)
    {
        if (length == 0) return;
        int end = start + length, place = 0;
        while (place < free.Count && free[place].End < start) place++;
        while (place < free.Count && free[place].Start <= end)
        {
            (start, end) = (Math.Min(start, free[place].Start), Math.Max(end, free[place].End));
            free.RemoveAt(place);
        }
        free.Insert(place, (start, end));
    }

    int FirstFit(int length)
    {
        for (int i = 0; i < free.Count; i++)
            if (free[i].End - free[i].Start >= length) return i;
        return -1;
    }
}
