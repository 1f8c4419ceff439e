/*
 * Follows the animal targeted by the player's landing range. Build makes the ring hidden and hands
 * it to the component, and OnAfterUpdate then shows, places, turns and shrinks it. The whole
 * animation derives from age, the real seconds since the target changed.
 */
namespace Trovano;

/// <summary>A ring that closes round the feet of the animal that a touch would land on.</summary>
[Order(66)]
public sealed class TargetMark : Component
{
    const float ClosesWithin = 0.16f, ClosesFrom = 1.8f, TurnDegrees = -140, Height = 0.2f, BeyondTheBody = 0.9f;

    public GameObject? ring;

    Animal? marked;
    float age;

    public override void OnAfterUpdate()
    {
        var target = Player.Instance.landingRange.Live?.targetedAnimal.Live;
        // Restarts the closing even when the target passes straight from one animal to another.
        age = target == marked ? age + Time.RealStep : 0;
        marked = target;
        ring!.On = target is not null;
        if (target?.boxCollider is not { } body) return;
        float closed = Ease.QuadOut(MathF.Min(age / ClosesWithin, 1));
        // For a body with Size.Z 2, the radius shrinks from 1.9 * 1.8 = 3.42 to 1.9 within 0.16
        // seconds.
        float radius = (body.Size.Z / 2 + BeyondTheBody) * float.Lerp(ClosesFrom, 1, closed);
        ring.Position = target.Position with { Y = Height };
        ring.Euler = new(0, TurnDegrees * age, 0);
        ring.LocalScale = new(radius, 1, radius);
    }

    public static GameObject Build()
    {
        var mark = new GameObject("targetMark");
        var ring = mark.Add(GroundRings.Dashed("target", 0.78f, 1, dashes: 4));
        ring.On = false;
        return mark.And<TargetMark>(m => m.ring = ring);
    }
}
