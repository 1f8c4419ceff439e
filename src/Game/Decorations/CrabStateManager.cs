/*
 * Builds a crab with its two end points and keeps it walking between them. Build wires the
 * components, and OnEnable starts Walk, an endless routine of four moves. Move plays the animator
 * state, which tilts or turns the crab, while Go shifts its X or TurnRound waits. State names must
 * therefore match between MakeMoves and Walk.
 */
namespace Trovano;

/// <summary>A crab that walks back and forth between two points.</summary>
public sealed class CrabStateManager : Component
{
    const float Reach = 1.6f, StepSeconds = 0.4f, TurnSeconds = 0.8f;

    public float runTime = 2, turnTime = TurnSeconds;
    public GameObject leftPoint = null!, rightPoint = null!;
    public Animator animator = null!;

    static readonly PerGame<AnimatorController> moves = new(MakeMoves);

    /// <summary>Builds the crab for a decoration. A tap on it counts as a tap on the decoration.</summary>
    public static GameObject Build(string decoration)
    {
        var crab = Scenery.Build(ShipParts.Place, "pirates", "crab");
        GameObject left = new("left") { LocalPosition = new(-Reach, 0.5f, -1.4f) }, right = new("right") { LocalPosition = new(Reach, 0.5f, -1.4f) };
        // Walk begins with the way from right to left, so the crab has to start at the right
        // point.
        crab.LocalPosition = right.LocalPosition;
        crab.Add<Animator>(static a => a.Controller = moves.Value);
        crab.Add<Collider>(static c => c.Size = new(2));
        // The type noSelect keeps the crab out of GetAllDecorationSelect, so searches for a place
        // on the ship do not return it.
        crab.Add<DecorationSelect>(s => (s.decorationID, s.isNotDestory, s.decorationSelectType, s.target) =
            (decoration, true, DecorationSelectType.noSelect, crab));
        crab.Add<CrabStateManager>(c => (c.leftPoint, c.rightPoint, c.animator) = (left, right, crab.Get<Animator>()!));
        return new GameObject("beach").With(left, right, crab);
    }

    static AnimatorController MakeMoves()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("rightRun", Waddle());
        layer.State("turnLeft", Turn(from: 0, to: 180));
        layer.State("leftRun", Waddle());
        layer.State("turnRight", Turn(from: 180, to: 360));
        // Each state gets a parameter of the same name, because Move sets the bool and plays the
        // state with one string.
        foreach (var move in layer.States) controller.Parameters.Add(move.Name, 0);
        return controller;
    }

    /// <summary>
    /// Changes only Z, so the heading left by the last turn stays.
    /// </summary>
    static Clip Waddle() => new("run", StepSeconds, true)
    {
        Pose = static (animator, seconds, _) => animator.Object.LocalEuler = animator.Object.LocalEuler with { Z = 8 * Wave.Sin(seconds / StepSeconds) },
    };

    /// <summary>
    /// Sets all three angles, which also clears the tilt of the waddle. The second turn ends at
    /// 360, the same heading as 0, where the first begins.
    /// </summary>
    static Clip Turn(float from, float to) => new("turn", TurnSeconds)
    {
        Pose = (animator, seconds, _) => animator.Object.LocalEuler = new(0, float.Lerp(from, to, Math.Clamp(seconds / TurnSeconds, 0, 1)), 0),
    };

    public override void OnEnable()
    {
        // Stopping the old routine keeps two walks from moving the crab at once. An interrupted
        // Move never reaches its last line, so the reset clears its bool.
        StopRoutines();
        animator.ResetParameters();
        Run(Walk());
    }

    Steps Walk()
    {
        while (true)
        {
            yield return All(Move("rightRun", Go(rightPoint, leftPoint)));
            yield return All(Move("turnLeft", TurnRound()));
            yield return All(Move("leftRun", Go(leftPoint, rightPoint)));
            yield return All(Move("turnRight", TurnRound()));
            yield return NextFrame;
        }
    }

    /// <summary>Plays a move. The animator's bool with the same name is true until it ends.</summary>
    Steps Move(string name, Steps way)
    {
        animator.SetBool(name, true);
        animator.Play(name);
        yield return All(way);
        animator.SetBool(name, false);
    }

    Steps Go(GameObject from, GameObject to)
    {
        // The last step may pass runTime, and the clamp then puts the crab exactly on the end
        // point. With runTime 2 and steps of 0.75, the fractions are 0.375, 0.75 and 1.
        for (float passed = 0; passed <= runTime;)
        {
            passed += Time.Step;
            Helper2D.SetPosX(Object, float.Lerp(from.Position.X, to.Position.X, Math.Clamp(passed / runTime, 0, 1)));
            yield return NextFrame;
        }
    }

    Steps TurnRound()
    {
        yield return Seconds(turnTime);
    }
}
