namespace Trovano;

// The stage, and how the rider gets there and back.
public sealed partial class HatRewardScreen
{
    /// <summary>How the rider was before the show.</summary>
    readonly record struct Exit(Vector3 Position, Vector3 Euler, string Pose, float Time, PlayerState State)
    {
        public void Restore()
        {
            (Rider.Position, Rider.Object.LocalEuler, Rider.state) = (Position, Euler, State);
            Rider.anim.Live?.Play(Pose, time: Time);
        }
    }

    static Exit StageRider()
    {
        var moment = Rider.anim.Live?.State() ?? default;
        string pose = moment.Name is "dead" or "deadBack" ? moment.Name : "idle";
        var exit = new Exit(Rider.Position, Rider.Object.LocalEuler, pose, MathF.Min(moment.NormalizedTime, 1), Rider.state);
        Rider.rope.Live?.SwitchOffRope();
        Rider.SetAnimTrigger("isRewardStanding");
        Rider.state = PlayerState.UI;
        return exit;
    }

    Steps EnterStage()
    {
        Rider.Position = playerPos - new Vector3(EntersFrom, 0, 0);
        Rider.Object.LocalEuler = new(0, 180, 0);
        if (backing.Alive) Run(Auto.ColorFrom(backing, backing.Colour with { A = 0 }, Moment, unscaled: true));
        return Auto.MoveTo(Rider.Object, playerPos, Moment, Ease.SineOut, unscaled: true);
    }
}
