namespace Trovano;

/// <summary>Takes off when the rider lands on it, and glides over the herd. When it has come down it runs like other animals.</summary>
public class AnimalGlider : Animal
{
    const float LeanOnTheGround = 0.2f, LeanInTheAir = 0.5f;

    /// <summary>The height over the time of a glide, both from 0 to 1.</summary>
    public Curve glideCurve = new((0, 0), (0.12f, 0.75f), (0.3f, 1), (0.75f, 0.85f), (1, 0));

    public float glideTimeTotal = 2.5f, glideTimeTotalUpgraded = 4, glidingHeight = 4.5f;
    public float glideTime, currentHeight;
    public bool gliding;

    float Duration => Learned(UpgradeKeys.special) > 0 ? glideTimeTotalUpgraded : glideTimeTotal;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        Position = Position with { Y = 0 };
        leanScale = LeanOnTheGround;
    }

    public override void Ride(bool startingAnimal)
    {
        (currentHeight, glideTime, gliding) = (0, 0, true);
        base.Ride(startingAnimal);
        SetAnimTrigger("attack");
        if (!startingAnimal) AudioGlobal.AnimalSwoop(Object);
    }

    /// <summary>A glide goes on where it was, and who has come down stays on the ground.</summary>
    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = gliding ? glideTime : Duration };
        set => (base.Feeling, glideTime) = (value, value.Energy);
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        if (crashed) glideTime = Duration;
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    /// <summary>How much of the gliding pose is shown. The wings fold before the animal touches the ground.</summary>
    protected virtual float GetGlideWeight(float glideTimeTotalActual) => Math.Clamp(2 - 2 * glideTime / glideTimeTotalActual, 0, 1);

    public override void OnUpdate()
    {
        if (gliding) Glide(Duration);
        base.OnUpdate();
        if (gliding) FlyAt(currentHeight);
    }

    void Glide(float total)
    {
        float weight = GetGlideWeight(total);
        TakeStance(weight);
        leanScale = LeanOnTheGround + (LeanInTheAir - LeanOnTheGround) * weight;
        glideTime += Time.Step;
        currentHeight = glideCurve.At(MathF.Min(glideTime / total, 1)) * glidingHeight;
        if (glideTime <= total) return;
        (gliding, glideTime, currentHeight) = (false, 0, 0);
        TakeStance(0);
        CheckAndStartFall();
    }
}
