namespace Trovano;

/// <summary>A predator that glides over everything for a moment, runs and eats for a while, and then glides again.</summary>
public sealed class AnimalGriffinBackup : AnimalPredator
{
    public bool gliding;
    public float currentHeight, glidingHeight = 5, glideTime, glideTimeTotal = 1.4f, runTime, runTimeTotal = 2.5f;

    /// <summary>The height over the time of a glide, both from 0 to 1.</summary>
    public Curve glideCurve = new((0, 0), (0.25f, 0.8f), (0.5f, 1), (0.75f, 0.8f), (1, 0));

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        Position = Position with { Y = 0 };
    }

    public override void Ride(bool startingAnimal)
    {
        (currentHeight, glideTime, runTime) = (0, 0, 0);
        base.Ride(startingAnimal);
    }

    /// <summary>Without its rider it has come down, perhaps above a gap. With him its glide goes on where it was.</summary>
    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = gliding ? glideTime : 0 };
        set => (base.Feeling, glideTime, gliding) = (value, value.Energy, value.Energy > 0);
    }

    /// <summary>A crash lays the animal on the ground, so the glide must end, or it would rise again.</summary>
    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        if (crashed) glideTime = glideTimeTotal;
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    public override void OnUpdate()
    {
        if (gliding) Glide();
        else if (state == AnimalState.ridden && angerStage < 1) RunUp();
        base.OnUpdate();
        if (gliding) FlyAt(currentHeight);
    }

    void Glide()
    {
        TakeStance(Math.Clamp(2 - 2 * glideTime / glideTimeTotal, 0, 1));
        glideTime += Time.Step;
        currentHeight = glideCurve.At(MathF.Min(glideTime / glideTimeTotal, 1)) * glidingHeight;
        if (glideTime <= glideTimeTotal) return;
        (gliding, currentHeight, glideTime, runTime) = (false, 0, 0, 0);
        TakeStance(0);
    }

    void RunUp()
    {
        runTime += Time.Step;
        if (runTime <= runTimeTotal) return;
        (gliding, glideTime, runTime) = (true, 0, 0);
        TakeStance(1);
        SetAnimTrigger("forceBuck");
        AudioGlobal.AnimalSwoop(Object);
    }
}
