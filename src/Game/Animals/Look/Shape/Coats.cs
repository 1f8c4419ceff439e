namespace Trovano;

/// <summary>The colours round a body from the back to the belly: one for all, or five, as in "back main main belly belly".</summary>
public readonly record struct Coats(Coat Coat)
{
    [Example("back main main belly belly")]
    public static Coats Parse(string text)
    {
        var row = new Row(text, "back main main belly belly");
        int back = (int)row.Pigment();
        var coat = row.HasWord ? new Coat(back, (int)row.Pigment(), (int)row.Pigment(), (int)row.Pigment(), (int)row.Pigment()) : back;
        row.End();
        return new(coat);
    }
}
