namespace Trovano;

/// <summary>
/// Lets steam come out of the steed's ears while it warns, more and more as the time runs out. A red flush alone cannot be seen on a brown
/// back, and the player is looking at the track.
/// </summary>
[Order(66)]
public sealed class AngerSteam : Component
{
    const float FirstPuffs = 14, LastPuffs = 50, FromTheMiddle = 0.7f, JetDegrees = 62;

    public Particles? left, right;

    public override void OnAfterUpdate()
    {
        var steed = Player.Instance.steed.Live;
        left!.Rate = right!.Rate = PuffsASecond(steed);
        if (left.Rate == 0 || steed?.anim?.Rig is not { } rig) return;
        Position = rig.Object.ToWorld(rig.Skeleton.Pivots[(int)Joint.Head]) + Vector3.UnitY * 0.5f;
    }

    static float PuffsASecond(Animal? steed)
    {
        if (steed is not { state: AnimalState.ridden, angerStage: > 0 } || AnimalCaptureController.Instance.supressWarningFlash) return 0;
        return steed.angerStage == 1 ? float.Lerp(LastPuffs, FirstPuffs, steed.angerTimer / steed.warningLength) : LastPuffs;
    }

    public static GameObject Build()
    {
        var steam = new GameObject("angerSteam");
        return steam.And<AngerSteam>(s => (s.left, s.right) = (Jet(-1), Jet(1)));

        Particles Jet(int side) => steam
            .Add(new GameObject("jet") { LocalPosition = new(side * FromTheMiddle, 0, 0), LocalEuler = new(0, 0, -side * JetDegrees) })
            .Add<Particles>(static p => (p.Style, p.Rate) = (ParticleStyle.Of("AngerSteam"), 0));
    }
}
