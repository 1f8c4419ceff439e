using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>
/// A rival's animal. It has the body and the moves of its species and nothing else: no will, no collider and no voice. It goes
/// exactly where the recorded animal went.
/// </summary>
public sealed class PVPSteed : Component
{
    /// <summary>
    /// In metres, and as a factor. If the animal got farther between two samples than it could have run, it went through a gate. It stays inside until it
    /// moves on.
    /// </summary>
    const float Leeway = 6, FasterThanTold = 1.6f, Stays = 0.3f;

    const float Lean = 0.5f;

    /// <summary>In milliseconds: the animal appears this long before its rider lands on it, and fades when he has left it.</summary>
    const int SeenBefore = 1600, Fades = 400;

    public Animator anim = null!;
    public GameObject look = null!, seat = null!;
    public AnimatorController? riding;

    GhostLook ghost = null!;
    PVPAnimalRecordData? entry;
    int sample, told, left;
    bool isInGate;

    public PVPAnimalRecordData? Entry => entry;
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
        var ghost = new GhostLook(root);
        return root.Add<PVPSteed>(s => (s.look, s.seat, s.anim, s.riding, s.ghost) = (look, seat, moves, RiderMoves.On(species), ghost));
    }

    public void Begin(PVPAnimalRecordData from, int track = 0)
    {
        (entry, sample, told, left, isInGate) = (from, 0, 0, int.MaxValue, false);
        anim.ResetParameters();
        ghost.Wear(track);
        Position = Start;
        ghost.Show(Start, Seen(0));
    }

    /// <summary>Where it stands when the race begins.</summary>
    public Vector3 Start => ToVector3(entry!.moveData[0].position);

    /// <summary>False once the animal has left the race.</summary>
    public bool MoveTo(int time)
    {
        var way = entry!.moveData;
        while (sample + 1 < way.Count && way[sample + 1].actionTime <= time) sample++;
        var here = way[sample];
        State = here.state;
        if (State == AnimalState.waitingForRecycle) return false;
        GoOn(here, time);
        float yaw = Object.Euler.Y, lean = yaw > 180 ? yaw - 360 : yaw;
        look.LocalEuler = look.LocalEuler with { Z = -Lean * lean };
        var events = entry.animData;
        for (; told < events.Count && events[told].actionTime <= time; told++) PVPPlayer.Tell(anim, events[told]);
        if (State == AnimalState.running && entry.riddenTime >= 0 && here.actionTime > entry.riddenTime) left = Math.Min(left, here.actionTime);
        ghost.Show(Position, Seen(time));
        return true;
    }

    float Seen(int time) => Math.Clamp(Math.Min(time - entry!.riddenTime + SeenBefore, (long)left + Fades - time) / (float)Fades, 0, 1);

    void GoOn(in PVPAnimalMoveData here, int time)
    {
        var way = entry!.moveData;
        var (at, yaw) = (ToVector3(here.position), ToFloat(here.direction.y));
        float since = ToFloat(Math.Max(0, time - here.actionTime));
        if (sample + 1 < way.Count && way[sample + 1] is { state: not AnimalState.waitingForRecycle } next && time >= here.actionTime)
        {
            var to = ToVector3(next.position);
            float seconds = ToFloat(Math.Max(1, next.actionTime - here.actionTime)), share = since / seconds;
            float far = Vector3.Distance(at, to);
            isInGate = far > Leeway + FasterThanTold * ToFloat(Math.Max(here.speed, next.speed)) * seconds || isInGate && far < Stays;
            if (!isInGate)
            {
                at = Vector3.Lerp(at, to, share);
                yaw += Angles.Difference(yaw, ToFloat(next.direction.y)) * share;
            }
        }
        else if (State is not (AnimalState.crashed or AnimalState.idle))
            at += Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, yaw, 0)) * ToFloat(here.speed) * since;
        look.On = !isInGate;
        Position = at;
        Object.Euler = new(0, yaw, 0);
    }
}
