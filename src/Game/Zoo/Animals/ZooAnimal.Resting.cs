namespace Trovano;

// What an animal does with a long while of standing about: it grazes, or takes a nap.
public partial class ZooAnimal
{
    const float LongWhile = 5.5f, DozeChance = 0.18f, GrazeChance = 0.5f, SnoreSize = 1.2f, SnoreSeconds = 2;

    GameObject? snore;

    public bool IsDozing => snore is { On: true };

    void PassTheTime()
    {
        // A newcomer wants to see its home first.
        if (stateChangeTimer < LongWhile || !firstSpawnMoveComplete || anim is null) return;
        bool dozes = snore is not null && World.Dice.Chance(DozeChance);
        if (!dozes && !World.Dice.Chance(GrazeChance)) return;
        anim.ResetTrigger("isResetIdle");
        anim.SetTrigger(dozes ? "isDozing" : "isGrazing");
        snore?.On = dozes;
    }

    void AddSnore(float scale)
    {
        snore = Object.Add(ShipParts.Shadowless(ShipParts.Prop("snore")));
        (snore.On, snore.LocalScale) = (false, new(SnoreSize / scale));
    }

    void Snore()
    {
        if (snore is not { On: true }) return;
        if (currentState != ZooState.Idle) WakeUp();
        snore.Position = End(1) + new Vector3(0, Trunk.Y + Wave.Sin(stateChangeTimer / SnoreSeconds) * 0.3f, 0);
        snore.Rotation = Angles.Looking(ZooView.Way);
    }

    void WakeUp() => snore?.On = false;
}
