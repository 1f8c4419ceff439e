/*
 * Checks how ridden animals wind up, throw, change speed and pay out, and how a few animals met on
 * the way behave. A test seats or places its animal first, then writes fields such as angerTimer
 * or energy to force one situation, and lets frames pass before it compares. An angerTimer of 100
 * holds a throw off, while 0 brings it on. Time is counted in frames of the shared loop, 60 to a
 * second.
 */
namespace Game.Tests.Rides;

public class ThrowerRides : RideGame
{
    /// <summary>Part of the wind-up is in slow motion, which makes it longer in real time.</summary>
    [Theory, InlineData("llama"), InlineData("gorilla"), InlineData("moose")]
    public void A_throw_follows_the_wind_up_after_a_known_time(string species)
    {
        // The wind-up must last 2 - 0.35 = 1.65 times goingWildLength in real seconds. A length of
        // 1 would have to take between 1.6 and 1.7.
        const float slowness = 0.35f, oneFrame = 0.05f;
        var thrower = Sit<Animal>(species);
        thrower.warningLength = 0.02f;
        thrower.angerTimer = 0;
        PlayUntil(() => thrower.angerStage == 2, atMost: 1);
        // Real time is read from the start of stage 2, because game time would hide the slow
        // motion.
        double began = Time.Real;
        float heading = thrower.Object.Euler.Y;
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 3);
        Assert.InRange(Time.Real - began - thrower.goingWildLength * (2 - slowness), -oneFrame, oneFrame);
        Assert.Equal(heading, Rider.jumpAngle, 1);
        NothingWentWrong();
    }

    /// <summary>His own jump used to come a frame before the throw. The animal, and whoever rode it next, then ran through every rock.</summary>
    [Theory, InlineData("gorilla", 20), InlineData("moose", 10)]
    public void Who_lifts_his_finger_too_late_is_thrown_all_the_same(string species, float speedUpwards)
    {
        var thrower = Sit<Animal>(species);
        // On his first steed he would not jump without a finger.
        Rider.leftFirstAnimal = true;
        // Stops in stage 2, while he still sits there, and cuts the wind-up to 0.1 seconds at
        // most. The finger is lifted within that short span.
        Enrage(thrower, stage: 2);
        Release();
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 3);
        // The upward speed tells the animal's throw from his own jump.
        Assert.Equal((speedUpwards, true), (Rider.yVelocity, thrower.frontCollider!.Enabled));
    }

    /// <summary>The animation of a wind-up runs in real time, and would go on behind the menu.</summary>
    [Theory, InlineData("llama"), InlineData("eagle"), InlineData("moose")]
    public void A_pause_holds_up_a_throw(string species)
    {
        var thrower = Sit<Animal>(species);
        Enrage(thrower, stage: 2);
        // Checked first, since False after the pause would prove nothing if it had been False
        // before.
        Assert.True(thrower.anim!.RealTime);
        GM.Instance.Pause();
        Assert.False(thrower.anim.RealTime);
        // A second is far longer than the wind-up, which Enrage has cut to 0.1 seconds or less. A
        // timer that ran on would have thrown him by now.
        Frames(60);
        Assert.Equal((2, PlayerState.riding), (thrower.angerStage, Rider.state));
        GM.Instance.Resume(isTransition: false);
        PlayUntil(() => !TimeManager.Instance.Paused, atMost: 6);
        Assert.True(thrower.anim.RealTime);
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 3);
        Assert.False(thrower.anim.RealTime);
        NothingWentWrong();
    }

    [Fact]
    public void A_rhino_is_at_its_fastest_after_twice_its_patience()
    {
        var rhino = Sit<Rhino>("rhino");
        (rhino.runLength, rhino.angerTimer) = (10, 100);
        float end = rhino.speedCurve.At(1);
        // With a runLength of 10 the curve must reach its end at 20 seconds. The first stretch
        // stops near 19.6 and the second near 20.1.
        rhino.rideTime = 19.5f;
        Along(rhino, 0.1f);
        Assert.True(rhino.runSpeedModifier < end);
        Along(rhino, 0.5f);
        Assert.Equal(end, rhino.runSpeedModifier, 3);
    }

    [Fact]
    public void A_giraffe_lurches_through_another_and_finds_its_legs_again()
    {
        var giraffe = Sit<Giraffe>("giraffe", (UpgradeKeys.special, 1));
        giraffe.angerTimer = 100;
        Bump(giraffe, Place("zebra0", ahead: 3));
        Frames(1);
        Assert.Equal(1.75f * giraffe.baseRunSpeedModifier, giraffe.runSpeedModifier, 2);
        Along(giraffe, 0.1f);
        // After the burst of 1.75 it drops to about two thirds of its usual speed, before it
        // recovers within four seconds.
        Assert.InRange(giraffe.runSpeedModifier / giraffe.baseRunSpeedModifier, 0.65f, 0.68f);
        Along(giraffe, 4);
        Assert.Equal(giraffe.baseRunSpeedModifier, giraffe.runSpeedModifier, 3);
    }

    [Theory, InlineData(0, 3.5f, 4.5f), InlineData(1.5f, 5, 6)]
    public void A_dimetrodon_can_be_landed_on_only_while_its_sail_is_down(float learned, float least, float most)
    {
        Teach("dimetrodon", (UpgradeKeys.special, learned));
        var sailor = (AnimalDimetrodon)Place("dimetrodon0", ahead: 15);
        (sailor.hurlstormingSpeedSlowMin, sailor.hurlstormingSpeedSlowMax) = (4, 4);
        // Both limits are 4, so the timer must be near 4 plus what was learned: 4 for 0 and 5.5
        // for 1.5, give or take a half.
        sailor.SetSail(false);
        Assert.InRange(sailor.hurlstormingSpeedTimer, least, most);
        Assert.True(sailor.LetsRidersOn);
        sailor.SetSail(true);
        Play(0.6f);
        Assert.Equal((false, 1.6f), (sailor.LetsRidersOn, sailor.hurlstormingSpeedModifier));
    }

    [Fact]
    public void A_crab_walks_to_and_fro_and_starts_slowly()
    {
        var crab = (AnimalCrab)Place("crab0", ahead: 30);
        float from = crab.startingPosition.X, least = float.MaxValue, most = float.MinValue;
        // Eight seconds. The crab's starting point moves on in Z to stay 30 ahead of the rider,
        // but its X is left alone, so the offsets measured are the crab's own walk.
        for (int i = 0; i < 480; i++)
        {
            (crab.startingPosition, Rider.steed!.Position) = (crab.startingPosition with { Z = Rider.Position.Z + 30 }, Rider.steed.Position);
            KeepToTheMiddle(Rider.steed);
            Loop.Frame();
            (least, most) = (MathF.Min(least, crab.Position.X - from), MathF.Max(most, crab.Position.X - from));
        }
        Assert.InRange(least, -0.01f, 0.1f);
        Assert.InRange(most, 3.9f, 4.01f);
    }

    /// <summary>Without speed it used to turn upright in the air for a second, with its rider.</summary>
    [Fact]
    public void An_eagle_stays_level_while_it_prepares_its_throw()
    {
        var eagle = Sit<AnimalFlyerThrower>("eagle");
        eagle.currentHeight = eagle.previousHeight = eagle.cruiseHeight;
        Along(eagle, 2);
        eagle.JumpOverride(0);
        float steepest = 0;
        for (int i = 0; i < 200 && Rider.state == PlayerState.riding; i++)
        {
            Loop.Frame();
            steepest = MathF.Max(steepest, MathF.Abs(eagle.a));
        }
        // Tells a throw from a loop that merely ran out after 200 frames.
        Assert.Equal(PlayerState.flying, Rider.state);
        Assert.InRange(steepest, 0, 30);
    }

    /// <summary>A walrus takes its rider into its mouth before it throws him. On his next ride he used to sit there again.</summary>
    [Theory, InlineData("hippo"), InlineData("walrus")]
    public void Whoever_lands_again_on_an_animal_that_has_spat_him_out_sits_on_its_back(string species)
    {
        var spitter = Sit<AnimalStopper>(species);
        spitter.energy = 0.01f;
        PlayUntil(static () => Rider.state == PlayerState.flying, atMost: 8);
        Frames(30);
        Assert.Equal(default, spitter.playerJointOffset);
    }

    /// <summary>Those who have learned it throw coins after their rider.</summary>
    [Fact]
    public void Whoever_lets_go_of_an_elephant_only_to_pause_still_gets_the_coins_of_his_next_jump()
    {
        var elephant = Sit<Elephant>("elephant", (UpgradeKeys.specialCoins, 10));
        Release();
        Frames(20);
        // The jump is taken back after a third of a second, and Along puts the finger down again.
        // Money is counted after that, so coins from the first release cannot satisfy the test.
        Rider.TakeBackTheJump();
        Along(elephant, 2);
        int before = AdManager.Instance.EachRunMoney;
        Release();
        Play(1.5f);
        Assert.True(AdManager.Instance.EachRunMoney > before);
    }
}
