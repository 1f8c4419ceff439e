namespace Trovano;

// What happens to a smashed animal: it flies off the track, high and spinning.
public partial class Animal
{
    const float SmashedGravity = 210;

    /// <summary>Ends the flight at once, with a puff.</summary>
    public bool smashFinished;

    /// <summary>How fast it spins while it flies, in degrees a second.</summary>
    protected virtual (int Least, int Most) SmashedSpin => (600, 1600);

    /// <summary>A slower spin, for long animals.</summary>
    protected static (int Least, int Most) LongBody => (60, 160);

    public void AnimalSmashed()
    {
        if (state is AnimalState.ridden or AnimalState.crashed || IsTheRiders) return;
        // It may have been in the middle of a leap.
        StopRoutines();
        state = AnimalState.crashed;
        Position = Position with { Y = 0 };
        Run(AnimalSmashedSequence());
    }

    protected virtual Steps AnimalSmashedSequence()
    {
        var dice = World.Dice;
        Puff(Player.Instance.effectAnimalSmashStart);
        SetAnimTrigger("isSmashed");
        var velocity = new Vector3(dice.Range(-20, 20), dice.Range(40, 55), dice.Range(75, 95));
        float spin = dice.Range(SmashedSpin.Least, SmashedSpin.Most) * (dice.Chance(0.5f) ? 1 : -1);
        for (smashFinished = false; !smashFinished; smashFinished |= velocity.Y < 0 && Position.Y < 0)
        {
            Position += velocity * Time.Step;
            if (model is { } body) body.LocalEuler += new Vector3(0, spin * Time.Step, 0);
            velocity.Y -= SmashedGravity * Time.Step;
            yield return NextFrame;
        }
        Puff(Player.Instance.effectAnimalSmashPoof);
        RecycleAnimal();
    }

    protected void Puff(EffectsEvent? effect) => Puff(effect, Position);

    protected void Puff(EffectsEvent? effect, Vector3 at) => effect.Live?.AppearAt(at, this);

    public override void OnTriggerEnter(Collider other)
    {
        if (!isPvpAnimal) TriggerEntered(other);
    }

    protected virtual void TriggerEntered(Collider other)
    {
        if (other.Object.Layer is not (Layers.Obstacle or Layers.SideObstacle)) return;
        if (state == AnimalState.knockback) cancelKnockback = true;
        if (state == AnimalState.crashed) smashFinished = true;
    }
}
