namespace Trovano;

/// <summary>One turn: four rounds in four and a half seconds, the last field for a breath too long. The pointer gives way to each pin.</summary>
sealed class WheelTurn : Component
{
    const float Lasts = 4.5f, Rounds = 4, Pins = 30, Swing = 24;

    /// <summary>The pictures, in the order of the fields.</summary>
    public List<GameObject> Places = [];

    GameObject face = null!, pointer = null!, won = null!;
    float from, by, gone = Lasts;

    public int Count => Face.Shares.Length;

    WheelFace Face => (face ??= Object.Find("Face")!).Get<WheelFace>()!;

    /// <summary>It rests anywhere in the middle half of the field, never at its edge to tease.</summary>
    public void Begin(int field)
    {
        pointer ??= Object.Find("Pointer")!;
        won?.LocalScale = Vector3.One;
        float middle = Face.Shares[..field].Sum() + Face.Shares[field] * (0.5f + World.Dice.Range(-0.25f, 0.25f));
        won = Places[field];
        from = face.LocalEuler.Z % 360;
        by = 360 * Rounds + (360 * middle - from + 720) % 360;
        gone = 0;
    }

    public override void OnUpdate()
    {
        if (gone >= Lasts + 1) return;
        gone += Time.Step;
        float turned = by * Ease.CubeOut(MathF.Min(gone / Lasts, 1));
        face.LocalEuler = new(0, 0, from + turned);
        float sincePin = (from + turned) * Pins / 360 % 1;
        pointer.LocalEuler = new(0, 0, gone < Lasts ? -Swing * (1 - sincePin) * (1 - sincePin) : 0);
        if (gone > Lasts) won.LocalScale = new(1 + 0.2f * MathF.Min((gone - Lasts) * 4, 1));
    }
}
