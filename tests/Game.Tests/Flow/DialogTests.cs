/*
 * Checks dialogs, toasts and the loading display in the entered zoo, both what they say and how
 * long they stay. Durations are given in seconds and measured in frames, sixty to a second, with a
 * few frames of tolerance on either side.
 */
namespace Game.Tests.Flow;

public class DialogTests : FreshGame
{
    public DialogTests() => EnterTheZoo();

    static OstrixDialogUI Dialog => Scene.First<OstrixDialogUI>()!;

    [Fact]
    public void A_question_is_answered_with_yes_or_no_also_in_the_middle_of_a_run()
    {
        // Interface events are turned off here, as during a run. The dialog must still hear the
        // click, and afterwards the events must be off again.
        UIEvents.HearWhile(static () => false);
        int? answer = null;
        OstrixDialogUI.ShowDialog("", "Really?", chosen => answer = chosen, "Yes", "No");
        Frames(30);
        // The empty title is replaced by "Notice". Two answers were given, so the part with two
        // buttons is shown.
        Assert.Equal(("Notice", true, false), (Dialog.titleTxt.Value, Dialog.twoBtnObj.On, Dialog.oneBtnObj.On));
        Click(Dialog.twoBtnObj.Find("No")!);
        Assert.Equal((1, false, false), (answer, OstrixDialogUI.HasAnyDialog(), UIEvents.On));
    }

    static void Click(GameObject button)
    {
        Tap(MiddleOf(button));
        Frames(20);
    }

    [Fact]
    public void Trouble_with_the_publisher_is_told_in_words()
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG, new OstrixAny<string>("The cable is out"));
        Assert.Equal((Texts.Get("noNetTitle"), "The cable is out"), (Dialog.titleTxt.Value, Dialog.DescTxt.Value));
    }

    [Fact]
    public void A_toast_goes_by_itself_or_when_it_is_touched()
    {
        UIToast.ShowToast("two seconds", 2);
        var toast = Scene.First<UIToast>()!;
        Frames(115);
        Assert.True(toast.Object.On);
        Frames(10);
        Assert.False(toast.Object.On);
        // A duration of 0 sets no limit: the toast is still there after 600 frames, ten seconds.
        UIToast.ShowToast("until touched", 0);
        Frames(600);
        Assert.True(toast.Object.On);
        Click(toast.backButtonNode);
        Assert.False(toast.Object.On);
    }

    [Fact]
    public void A_toast_stays_for_its_own_time_whatever_was_told_before()
    {
        UIToast.ShowToast("before", 1);
        var toast = Scene.First<UIToast>()!;
        Frames(50);
        // The first toast would end 10 frames from now. The second lasts 180 frames from here, so
        // it is seen at 170 and gone at 190.
        UIToast.ShowToast("now", 3);
        Frames(170);
        Assert.True(toast.Object.On);
        Frames(20);
        Assert.False(toast.Object.On);
    }

    [Fact]
    public void A_second_wait_begins_anew()
    {
        OstrixLoading.ShowLoading(10);
        Frames(300);
        // The first wait had 300 of its 600 frames left. The new one replaces it and ends after
        // 120, between the two checks.
        OstrixLoading.ShowLoading(2);
        Frames(110);
        Assert.True(OstrixLoading.IsLoading);
        Frames(15);
        Assert.False(OstrixLoading.IsLoading);
    }
}
