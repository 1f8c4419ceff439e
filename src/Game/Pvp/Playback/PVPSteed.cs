using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>
/// A rival's animal. It has the body and the moves of its kind and nothing else: no will, no collider, no voice in the player's
/// ride. It goes exactly where the recorded one went.
/// </summary>
public sealed class PVPSteed : Component
{
    public PVPAnimalRecordData? entry;
    public Animator anim = null!;
    public GameObject look = null!, seat = null!;
    public AnimatorController? riding;

    int sample, told;

    public AnimalState State { get; private set; }

    public static PVPSteed? Build(string variantId)
    {
        if (AnimalManager.Instance.GetAnimalVariant(variantId) is not { } variant || AnimalTemplates.SpeciesOf(variantId) is not { } species) return null;
        var shape = AnimalLook.Shape(species);
        var root = new GameObject("PVP_" + variantId);
        var look = root.Add(AnimalLook.Build(species, variantId));
        root.Add<Disc>();
        var seat = look.Find("playerJoint")!;
        seat.LocalPosition = shape.Seat + new Vector3(0, shape.Hover, 0);
        var moves = look.Get<Animator>()!;
        moves.Controller = AnimalSpawner.Instance.LoadAnimalAnimation(variant, AnimalAnimationType.game);
        return root.Add<PVPSteed>(s => (s.look, s.seat, s.anim, s.riding) = (look, seat, moves, RiderMoves.On(species)));
    }

    public void Begin(PVPAnimalRecordData from)
    {
        (entry, sample, told) = (from, 0, 0);
        anim.ResetParameters();
        foreach (var body in Object.All<MeshRenderer>(hidden: true)) PVPPlaybackController.MakeSeeThrough(body);
    }

    /// <summary>False when it has left the race.</summary>
    public bool MoveTo(int time)
    {
        var way = entry!.moveData;
        while (sample + 1 < way.Count && way[sample + 1].actionTime <= time) sample++;
        var here = way[sample];
        State = here.state;
        if (State == AnimalState.waitingForRecycle) return false;
        var (at, yaw) = (ToVector3(here.position), ToFloat(here.direction.y));
        float since = ToFloat(Math.Max(0, time - here.actionTime));
        if (sample + 1 < way.Count && way[sample + 1] is { state: not AnimalState.waitingForRecycle } next && time >= here.actionTime)
        {
            float share = (time - here.actionTime) / (float)Math.Max(1, next.actionTime - here.actionTime);
            at = Vector3.Lerp(at, ToVector3(next.position), share);
            yaw += Angles.Difference(yaw, ToFloat(next.direction.y)) * share;
        }
        else if (State is not (AnimalState.crashed or AnimalState.idle)) at += Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, yaw, 0)) * ToFloat(here.speed) * since;
        Position = at;
        Object.Euler = new(0, yaw, 0);
        float lean = yaw > 180 ? yaw - 360 : yaw;
        look.LocalEuler = look.LocalEuler with { Z = -0.5f * lean };
        var events = entry.animData;
        for (; told < events.Count && events[told].actionTime <= time; told++) PVPPlayer.Tell(anim, events[told]);
        return true;
    }
}
