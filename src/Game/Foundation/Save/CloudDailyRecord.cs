using System.Globalization;

namespace Trovano;

/// <summary>A few counts of the day. They return to their defaults when the player's local date changes.</summary>
public sealed class CloudDailyRecord
{
    readonly CloudString record;
    readonly int[] defaults;
    readonly int[] values;
    readonly Action? onFirstCreate;
    int day = -1;
    string parsed = "";

    public CloudDailyRecord(string key, int[] defaults, Action? onFirstCreate = null)
    {
        this.defaults = [.. defaults];
        values = new int[defaults.Length];
        this.onFirstCreate = onFirstCreate;
        record = new(key, PersistenceType.Latest);
    }

    public static int Today => EventTimer.LocalDay;

    public int Count => values.Length;

    /// <summary>A count of today. A change is written with the next save.</summary>
    public int this[int slot]
    {
        get
        {
            Synchronise();
            return values[slot];
        }
        set
        {
            Synchronise();
            values[slot] = value;
            Write();
        }
    }

    public void Reset()
    {
        day = Today;
        defaults.CopyTo(values, 0);
        Write();
    }

    // A merge may have brought in another device's record, or midnight may have passed.
    void Synchronise()
    {
        string text = record.Value;
        if (text != parsed && !Parse(text)) day = -1;
        parsed = text;
        if (EventTimer.IsStill(day, Today)) return;
        Reset();
        if (text.Length == 0) onFirstCreate?.Invoke();
    }

    bool Parse(string text)
    {
        string[] parts = text.Split('|');
        if (parts.Length != Count + 1) return false;
        var numbers = new int[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!int.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i])) return false;
        day = numbers[0];
        numbers.AsSpan(1).CopyTo(values);
        return true;
    }

    void Write() => record.Value = parsed = string.Create(CultureInfo.InvariantCulture, $"{day}|{string.Join('|', values)}");
}
