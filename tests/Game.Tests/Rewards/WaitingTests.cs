/*
 * Checks the guide that starts when the player gets an animal whose world is still locked.
 * HandleRewards gives the animal without any reward window, and the guide then shows itself
 * through the input blocker, whose state the tests read. One test follows the guide to the list
 * and sees that a second animal does not bring it back, the other ignores it and expects it to
 * end.
 */
namespace Game.Tests.Rewards;

/// <summary>An animal that the player has won before he has unlocked its world.</summary>
public class WaitingTests : FreshGame
{
    static RewardManager Rewards => RewardManager.Instance;

    public WaitingTests()
    {
        EnterTheZoo("zoo");
        KnowBadges();
    }

    [Fact]
    public void The_first_one_leads_the_player_to_the_list()
    {
        Rewards.HandleRewards("test", Rewards.GetRewards("animal_polarbear0"), useRewardUI: false, showAni: false, null);
        Press("More");
        Press("WaitingAnimals");
        PlayUntil(static () => Scene.First<UnlockAnimalTipsControl>() is { Object.Shown: true }, atMost: 5);
        Frames(30);
        // The guide has to let go of the screen once the list is open, or the player could press
        // nothing else.
        Assert.False(UIController.Instance.inputBlocker!.Object.Shown);
        Rewards.HideUnlockAnimalTips();

        Rewards.HandleRewards("test", Rewards.GetRewards("animal_yak0"), useRewardUI: false, showAni: false, null);
        Frames(60);
        Assert.False(UIController.Instance.inputBlocker.Object.Shown);
        NothingWentWrong();
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_does_not_want_to_look_is_let_go(bool touchesElsewhere)
    {
        Rewards.HandleRewards("test", Rewards.GetRewards("animal_polarbear0"), useRewardUI: false, showAni: false, null);
        // The guide takes a moment to appear. Without this wait the next one could succeed before
        // the blocker was ever shown.
        PlayUntil(static () => UIController.Instance.inputBlocker!.Object.Shown, atMost: 10);
        Frames(60);
        if (touchesElsewhere) Tap(new(300, 700));
        // A touch elsewhere must end the guide within half a second. Without one it has up to
        // eight seconds to give up by itself.
        PlayUntil(static () => !UIController.Instance.inputBlocker!.Object.Shown, atMost: touchesElsewhere ? 0.5f : 8);
        Frames(60);
        Assert.False(UIController.Instance.inputBlocker!.Object.Shown);
    }

    /// <summary>Presses the only button that the guide leaves open.</summary>
    static void Press(string button)
    {
        // While nothing is lifted above the blocker, Lifted gives null, the pattern fails and the
        // wait goes on.
        PlayUntil(() => Lifted(button) is { Shown: true }, atMost: 10);
        Frames(20);
        Tap(MiddleOf(Lifted(button)!));
    }

    static GameObject? Lifted(string button) => UIController.Instance.inputBlocker!.alwaysPressable?.Object.Find(button);
}
