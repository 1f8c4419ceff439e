namespace Engine.Desktop;

/// <summary>Lets out stretches of a long row, and joins those that come back.</summary>
sealed class Room(int size)
{
    /// <summary>In their order.</summary>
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
