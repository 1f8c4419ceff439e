/*
 * Stages hazards in front of a riding player and freezes the picture at a telling moment. Meet
 * waits until the rider is within some metres, while sky hazards hand Await a condition on their
 * own fall or charge. RiderOnFire needs no hazard and lights the rider directly.
 */
namespace Trovano;

/// <summary>The dangers of all worlds, put in the way of a rider in the savannah.</summary>
sealed class HazardScenes : RideScenes
{
    [Scene] void Flames() => Meet("fire", near: 9);
    [Scene] void RiderOnFire() => Ride(5, static () => Player.Instance.StartFire());
    [Scene] void Pool() => Meet("waterPool", near: 1);
    [Scene] void Frozen() => Meet("ice", near: 4);
    [Scene] void Web() => Meet("web", near: 4);
    [Scene] void MeteorFalls() => Await<Meteor>("meteor", static m => m.fallHeight < 24);
    /// <summary>
    /// Below -8 the meteor is switched off, so -5 catches it while it is still sinking.
    /// </summary>
    [Scene] void MeteorHasStruck() => Await<Meteor>("meteor", static m => m.fallHeight < -5);
    [Scene] void StoneFalls() => Await<Meteor>("stoneFall", static m => m.fallHeight < 12);
    [Scene] void Storm() => Await<Lightning>("lightning", static l => l.triggerCounter > 0.4f);
    [Scene] void LightningStrikes() => Await<Lightning>("lightning", static l => l.bolt is { Shown: true });
    [Scene] void Volley() => Await<Arrows>("arrows", static a => a.arrowState == Arrows.ArrowState.crashed);

    /// <param name="near">How many metres ahead of the rider the hazard is in the picture.</param>
    void Meet(string hazard, float near) => Await<EffectObstacleBase>(hazard, h => h.Position.Z - Player.Instance.Position.Z < near);

    /// <summary>
    /// Sky hazards start at 56 to 66 metres times speedScale. Placed 75 metres ahead, they are
    /// still waiting up to a scale of about 1.13.
    /// </summary>
    void Await<T>(string hazard, Func<T, bool> moment) where T : Component => Ride(9, () =>
    {
        const float ahead = 75;
        RideIntoIt();
        var rider = Player.Instance.steed!.Position;
        var placed = Resources.Template($"Worlds/Savannah/Hazards/{hazard}")!.Copy(rider + new Vector3(1.5f, 0, ahead)).Get<T>()!;
        FreezeWhen(() => moment(placed));
    });
}
