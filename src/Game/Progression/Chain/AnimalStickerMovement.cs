namespace Trovano;

/// <summary>Lets the sticker of an animal that the player has met wobble from time to time.</summary>
public sealed class AnimalStickerMovement : Component
{
    const float Soonest = 0.65f, Latest = 1.15f;

    public float timer;

    public override void OnStart()
    {
        timer = World.Dice.Value;
        Tilt();
    }

    public override void OnUpdate()
    {
        timer -= Time.Step;
        if (timer >= 0) return;
        timer = World.Dice.Range(Soonest, Latest);
        Tilt();
    }

    void Tilt() => Object.LocalEuler = new(0, 0, World.Dice.Range(-35, 35));
}
