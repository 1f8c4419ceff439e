namespace Trovano;

/// <summary>Where the rider was and what he did before he went onto the stage.</summary>
readonly record struct StageExit(Vector3 Position, Vector3 Euler, string Pose, float Time, PlayerState State, bool HoldsRope)
{
    static Player Rider => Player.Instance;

    /// <summary>Takes the rider out of the world, and returns what is needed to put him back.</summary>
    public static StageExit Leave()
    {
        Rider.EndSlide();
        var moment = Rider.anim.Live?.State() ?? default;
        string pose = moment.Name is "dead" or "deadBack" ? moment.Name : "idle";
        var exit = new StageExit(Rider.Position, Rider.Object.LocalEuler, pose, MathF.Min(moment.NormalizedTime, 1), Rider.state,
            HoldsRope: Rider.rope is { Alive: true, meshObject.On: true });
        Rider.rope.Live?.SwitchOffRope();
        Rider.SetAnimTrigger("isRewardStanding");
        Rider.state = PlayerState.UI;
        return exit;
    }

    public void Restore()
    {
        (Rider.Position, Rider.Object.LocalEuler, Rider.state) = (Position, Euler, State);
        Rider.anim.Live?.Play(Pose, time: Time);
        if (HoldsRope) Rider.rope.Live?.ResetRope();
    }
}
