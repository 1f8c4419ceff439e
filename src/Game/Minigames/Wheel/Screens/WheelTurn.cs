namespace Trovano;

/// <summary>
/// One turn: three rounds in five seconds, with a little delay in the last field. The wheel never moves by more than half a field between two frames,
/// or it would seem to run backwards. The pointer bends at each pin.
/// </summary>
sealed class WheelTurn : Component
{
    const float Lasts = 5, Rounds = 3, Swing = 24, Pulse = 1, Breath = 0.5f, BetweenTicks = 0.04f;
    const float SharpUpTo = 3, BlurredFrom = 8;

    /// <summary>Called when the wheel has stopped and has shown the winning field.</summary>
    public Action? Rested;

    GameObject face = null!, pointer = null!;
    GameObject? prize;
    float from, by, gone = Lasts + Pulse + Breath, untilTick;
    int won, pin;

    WheelFace Face => face.Get<WheelFace>()!;

    public override void OnCreate() => (face, pointer) = (Object.Find("Face")!, Object.Find("Pointer")!);

    /// <summary>Starts a turn. It ends anywhere in the middle half of the field, and never close to an edge, which would tease the player.</summary>
    /// <param name="picture">The picture of the prize, which grows when the wheel has stopped.</param>
    public void Begin(int field, GameObject picture)
    {
        prize?.LocalScale = Vector3.One;
        (won, prize) = (field, picture);
        Face.Won = -1;
        float middle = Face.Shares[..field].Sum() + Face.Shares[field] * (0.5f + World.Dice.Range(-0.25f, 0.25f));
        from = face.LocalEuler.Z % 360;
        by = 360 * Rounds + (360 * middle - from + 720) % 360;
        gone = 0;
    }

    public override void OnUpdate()
    {
        if (gone >= Lasts + Pulse + Breath) return;
        float before = Angle;
        gone += Time.Step;
        float now = Angle;
        face.LocalEuler = new(0, 0, now);
        Face.Blur = Math.Clamp((now - before - SharpUpTo) / (BlurredFrom - SharpUpTo), 0, 1);
        float pins = now * WheelFace.Pins / 360, sincePin = pins - MathF.Floor(pins);
        pointer.LocalEuler = new(0, 0, gone < Lasts ? -Swing * (1 - sincePin) * (1 - sincePin) : 0);
        Tick((int)pins);
        if (gone < Lasts) return;
        Face.Won = won;
        prize!.LocalScale = new(1 + 0.2f * MathF.Min((gone - Lasts) * 4, 1));
        if (gone >= Lasts + Pulse + Breath) Rested?.Invoke();
    }

    float Angle => from + by * Ease.CubeOut(MathF.Min(gone / Lasts, 1));

    void Tick(int at)
    {
        untilTick -= Time.Step;
        if (at == pin || untilTick > 0) return;
        (pin, untilTick) = (at, BetweenTicks);
        AudioGlobal.UICounterMini();
    }
}
