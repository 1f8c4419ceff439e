namespace Trovano;

public sealed partial class Player
{
    /// <summary>
    /// Animals nearer than shockwaveRadius to a landing are pushed away: the nearest with maxShockwaveForce, the farthest with
    /// minShockwaveForce.
    /// </summary>
    public float shockwaveRadius, maxShockwaveForce, minShockwaveForce;
    public Layers shockwaveMask = Layers.Animal;

    /// <summary>
    /// Animals found by the last search. Some may belong to the zoo, when the airship comes while the rider lands: those are not pushed.
    /// </summary>
    readonly List<Collider> shaken = [];

    public void LandingShockwave(bool spawnEffect)
    {
        if (steed is not { } at || at.IsFlyer()) return;
        if (spawnEffect) ShowShockwave(at);
        Push(at, at.Position, shockwaveRadius, sparesGhosts: true);
    }

    /// <summary>Makes the animals ahead step aside when a ride begins or goes on, since the player cannot have steered yet.</summary>
    void ClearTheWay()
    {
        if (steed is not { } at) return;
        var feel = RunFeel.Tuned.Shockwave;
        Physics.OverlapBox(at.Position + new Vector3(0, 0, feel.LaneAhead / 2),
            new(feel.LaneWidth / 2, feel.LaneAhead, feel.LaneAhead / 2), shaken, Layers.Animal);
        foreach (var collider in shaken)
            if (collider.Get<Animal>() is { Enabled: true, Object.Shown: true, isPvpAnimal: false } animal && animal != at) animal.StepAside(at.Position.X);
    }

    public void SendBuckShockWave()
    {
        const float reachOfOne = 4;
        if (steed is not { } at) return;
        ShowShockwave(at);
        Push(at, at.Position + new Vector3(0, 0, 3.5f), reachOfOne * OfSteed(UpgradeKeys.shockwaveOnBuck, 0), sparesGhosts: false);
    }

    void ShowShockwave(Animal at)
    {
        if (effectShockwave is { } effect) EffectsEvent.SpawnEffect(effect, new(0, -at.Position.Y, 2.5f), parent: at.Object, source: at);
    }

    void Push(Animal from, Vector3 centre, float radius, bool sparesGhosts)
    {
        Physics.OverlapBall(centre, radius, shaken, shockwaveMask);
        foreach (var collider in shaken)
            if (collider.Get<Animal>() is { Enabled: true, Object.Shown: true } animal && animal != from && !(sparesGhosts && animal.isPvpAnimal))
                animal.ShockwaveKnockback(from.Position);
    }
}
