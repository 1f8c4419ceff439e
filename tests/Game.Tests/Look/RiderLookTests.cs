/*
 * Checks how the rider moves and what he wears. The constructor builds a fresh player for each
 * test case, with the body as a child and the animator on the player above it. The tests set
 * triggers, step frames and then read joints, anchors or the colours of the skin.
 */
namespace Game.Tests.Look;

public class RiderLookTests : FreshGame
{
    readonly GameObject offset;
    readonly Animator animator;

    public RiderLookTests()
    {
        var player = new GameObject("player");
        offset = player.Add(RiderLook.Build());
        animator = player.Add<Animator>(a => a.Controller = RiderMoves.Controller());
        Scene.Add(player);
        Frames(1);
    }

    /// <summary>
    /// Searched anew at each read, so after some frames it gives the present place of the joint.
    /// </summary>
    Vector3 Hand => offset.Find("ctrl_main/ctrl_hips/ARM_L/SKELETON/joint_Bottom")!.Position;
    Vector3 Hat => offset.Find("ctrl_main/hatAnchor")!.Position;

    [Fact]
    public void The_hand_swings_the_lasso_over_the_hat_only_while_a_jump_is_allowed()
    {
        animator.SetBool("isRunning", true);
        Frames(30);
        Assert.True(Hand.Y < Hat.Y - 0.5f);
        animator.SetBool("isReadyToJump", true);
        Frames(30);
        Assert.True(Hand.Y > Hat.Y - 0.5f);
        animator.SetTrigger("isDead");
        Frames(90);
        Assert.True(Hat.Y < 0.8f, "the rider should lie");
    }

    /// <summary>
    /// Running is switched on first, so each trigger has to win against it, and the state must
    /// still hold 60 frames later.
    /// </summary>
    [Theory]
    [InlineData("isJumping", "jumping")]
    [InlineData("isCasting", "casting")]
    [InlineData("isGrappeling", "grappling")]
    [InlineData("isLanded", "riding")]
    [InlineData("isDead", "dead")]
    [InlineData("isDeadBack", "deadBack")]
    [InlineData("isSittingStill", "riding")]
    [InlineData("isInConfig", "inConfig")]
    public void A_rider_on_a_running_steed_does_what_happens_to_it(string trigger, string state)
    {
        animator.SetBool("isRunning", true);
        Frames(5);
        animator.SetTrigger(trigger);
        Frames(60);
        Assert.Equal(state, animator.State().Name);
    }

    [Fact]
    public void The_head_stays_above_the_ground_in_a_somersault()
    {
        animator.SetTrigger("isDead");
        // Looks at every frame, because the head could dip into the ground halfway and be up again
        // at the end.
        for (int frame = 0; frame < 60; frame++)
        {
            Frames(1);
            Assert.True(Hat.Y > 0, $"in the ground in frame {frame}");
        }
    }

    [Theory]
    [InlineData("paperadmiral", true)]
    [InlineData("boxer", false)]
    public void What_a_hand_holds_stays_upright_when_the_arm_goes_up_but_a_glove_turns(string hat, bool upright)
    {
        var looks = offset.Add<PlayerCustomizerBase>();
        // The looks are given the body before the hat, which needs it for its anchors.
        looks.Wear(offset.Find("ctrl_main")!);
        looks.ActivateHat(Array.Find(HatEntry.ReadAll(), entry => entry.Name == hat)!.Build().Get<HatDef>(),
            isMale: false, skinIndex: 0, clothesIndex: 0, hatUnlocked: true);
        animator.SetTrigger("isRewardJump");
        Frames(15);
        // Up.Y is 1 for a hand anchor that stands straight; 0.9 allows a tilt of about 26 degrees.
        Assert.Equal(upright, looks.rightHandAnchor!.Up.Y > 0.9f);
    }

    /// <summary>
    /// Dresses the same body again on each call. The test below keeps an earlier result, so it
    /// relies on Dress setting a new Skin and not recolouring the old one.
    /// </summary>
    Skin SkinOf(int clothes, int complexion, Outfit? costume = null)
    {
        var body = offset.Find("ctrl_main")!.Get<MeshRenderer>()!;
        RiderLook.Dress(body, clothes, complexion, costume);
        return body.Skin!;
    }

    [Fact]
    public void An_outfit_goes_over_the_clothes_and_leaves_the_skin()
    {
        var plain = SkinOf(2, 4);
        var dressed = SkinOf(2, 4, new() { Wears = ["jumper"], Colours = new() { Main = new(Colour.Hex("#123456")) } });
        Assert.Equal(Colour.Hex("#123456"), dressed.Colours[(int)Pigment.Main]);
        Assert.Equal(plain.Colours[(int)Pigment.Muzzle], dressed.Colours[(int)Pigment.Muzzle]);
        // Shows that the muzzle colour does follow the complexion. Otherwise its being equal under
        // the outfit would mean nothing.
        Assert.NotEqual(SkinOf(2, 1).Colours[(int)Pigment.Muzzle], plain.Colours[(int)Pigment.Muzzle]);
    }
}
