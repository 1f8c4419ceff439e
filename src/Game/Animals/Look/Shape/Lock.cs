namespace Trovano;

/// <summary>
/// A lock of hair, a feather, a spike or a toe: its root, its middle, its tip and half its width, as in "0 2.5 -0.9  0 2.6 -1.3  0 2.5 -1.8
/// 0.2".
/// </summary>
public readonly record struct Lock(Vector3 Root, Vector3 Middle, Vector3 Tip, float HalfWidth)
{
    [Example("0 2.5 -0.9  0 2.6 -1.3  0 2.5 -1.8  0.2")]
    public static Lock Parse(string text)
    {
        var row = new Row(text, "0 2.5 -0.9  0 2.6 -1.3  0 2.5 -1.8  0.2");
        var parsed = new Lock(row.Point(), row.Point(), row.Point(), row.Size());
        row.End();
        return parsed;
    }

    public static Lock Between(Lock a, Lock b, float share, Vector3 bow)
    {
        var bend = bow * (4 * share * (1 - share));
        return new(
            Vector3.Lerp(a.Root, b.Root, share) + bend * 0.5f,
            Vector3.Lerp(a.Middle, b.Middle, share) + bend * 0.75f,
            Vector3.Lerp(a.Tip, b.Tip, share) + bend,
            float.Lerp(a.HalfWidth, b.HalfWidth, share));
    }
}
