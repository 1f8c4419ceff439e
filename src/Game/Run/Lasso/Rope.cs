namespace Trovano;

/// <summary>The rope from the rider's hand to the loop, and the throw of the loop round a neck.</summary>
[Order(65)]
public sealed class Rope : Component
{
    const float FollowsBy = 15, ArcLength = 6, WiderInFlight = 1.4f;
    static readonly Vector3 tight = new(0.1f, 1, 0.1f);

    public GameObject? meshObject, start, jointHand, jointLoop, lassooArc, oldLassoRing;
    public Animator? lassoaAnimator;
    public PVPPlayer? pvpPlayer;

    /// <summary>From the hand to the loop that turns overhead. It is a little to the side, to clear the head of a tall steed.</summary>
    public Vector3 defaultLoopOffset = new(-0.3f, 1.2f, 0);
    public Vector3 loopWorldPos;

    /// <summary>How large the loop is in a flight. It grows with the lasso's reach.</summary>
    public float flyingLoopSize = 1;

    /// <summary>The name of the sound of a throw.</summary>
    public string sound = "PlayerWhip";

    public bool lassooSet;
    GameObject? targetAnimal;

    public override void OnEnable()
    {
        if (Object.Parent is not { } rider) return;
        start = rider.Find("offset/ctrl_main/ctrl_hips/ARM_L/SKELETON/joint_Bottom");
        oldLassoRing = rider.Find("LandingRange/Player_LassoPos/lassoRing");
    }

    public override void OnStart()
    {
        if (jointLoop is { } loop) loopWorldPos = loop.Position;
        pvpPlayer = Object.Parent?.Get<PVPPlayer>();
        // LassoManager may not exist yet, because managers of features are made after the scene.
        if (LassoManager.Existing?.IsEnable() == true) return;
        lassoaAnimator ??= Object.GetInChildren<Animator>(hidden: true);
        SetInSpin(true);
    }

    public override void OnAfterUpdate()
    {
        if (start is not { Alive: true } hand || !oldLassoRing.Alive || jointHand is null || jointLoop is null) return;
        jointHand.Position = hand.Position;
        if (GM.Instance.gameState == GameState.Zoo || LassoManager.Instance.isInitLassoMadel)
        {
            ForceRopeToStandardPosition();
            return;
        }
        switch (pvpPlayer?.state ?? Player.Instance.state)
        {
            case PlayerState.riding:
                Trail(hand.Position + defaultLoopOffset, size: 1);
                break;
            case PlayerState.flying:
                Trail(hand.Position + defaultLoopOffset, flyingLoopSize * WiderInFlight);
                break;
            case PlayerState.landing when lassooSet && targetAnimal.Alive:
                jointLoop.Position = targetAnimal.Position;
                break;
            case PlayerState.crashed or PlayerState.UI when meshObject is { On: true }:
                SwitchOffRope();
                break;
            case PlayerState.waitingForStart:
                ForceRopeToStandardPosition();
                break;
        }
    }

    void Trail(Vector3 overhead, float size)
    {
        float share = Math.Clamp(FollowsBy * Time.Step, 0, 1);
        loopWorldPos = Vector3.Lerp(loopWorldPos, overhead, share) with { Z = start!.Position.Z };
        jointLoop!.Position = loopWorldPos;
        if (!lassooSet) jointLoop.LocalScale = Vector3.Lerp(jointLoop.LocalScale, new(size), share);
    }

    public void ForceRopeToStandardPosition()
    {
        if (start is null || jointLoop is null) return;
        loopWorldPos = start.Position + defaultLoopOffset;
        jointLoop.Position = loopWorldPos;
    }

    public Steps GrabAnimal(GameObject newTarget, float transitionLength)
    {
        if (jointLoop is null) yield break;
        if (lassooArc is { } arc)
        {
            arc.LookAt(newTarget.Position);
            arc.LocalScale = arc.LocalScale with { Z = Vector3.Distance(arc.Position, newTarget.Position) / ArcLength };
        }
        yield return All(Auto.MoveToTransform(jointLoop, newTarget, transitionLength));
        targetAnimal = newTarget;
        jointLoop.LocalScale = tight;
        lassooSet = true;
    }

    public void SwitchOffRope()
    {
        meshObject?.On = false;
    }

    /// <summary>Shows the rope again after a landing. Called in every frame in which a jump is allowed.</summary>
    public void ResetRope()
    {
        if (meshObject is not { On: false } mesh) return;
        lassooSet = false;
        Object.LocalScale = Vector3.One;
        jointLoop?.LocalScale = Vector3.One;
        mesh.On = true;
    }

    public void SetInSpin(bool isSpin) => lassoaAnimator.Live?.SetBool("isSpin", isSpin);
}
