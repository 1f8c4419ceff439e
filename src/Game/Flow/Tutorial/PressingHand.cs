namespace Trovano;

/// <summary>What the finger has to do.</summary>
public enum Press : byte { Held, Lifted, Tapped, Dragged }

/// <summary>A hand that shows how, whatever time does in the game.</summary>
public sealed class PressingHand : Component
{
    const float Lift = 46, Across = 110;

    public Press Press;
    Vector2 home;

    public override void OnCreate() => home = Object.Rect.AnchoredPosition;

    public override void OnUpdate()
    {
        float phase = (float)(Time.Real % 1.2) / 1.2f;
        float up = Press switch
        {
            Press.Held => 0.08f * Wave.Sin(phase),
            Press.Lifted => Wave.Ramp(0.25f, 0.5f, phase) - Wave.Ramp(0.9f, 1, phase),
            Press.Tapped => MathF.Abs(Wave.Sin(phase)),
            _ => 0,
        };
        float aside = Press == Press.Dragged ? Wave.Sin((float)(Time.Real % 2.4) / 2.4f) : 0;
        Object.Rect.AnchoredPosition = home + new Vector2(Press == Press.Dragged ? (aside - 1) * Across : 0, up * Lift);
        Object.LocalScale = new(1 + 0.12f * MathF.Max(0, up));
    }
}
