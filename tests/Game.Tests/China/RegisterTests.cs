/*
 * Checks what a player reads when the register does not let him in or loses its line. Asked starts
 * an identification, waits for an answer or a window, and returns the dialog's text, which the
 * tests compare with the text that Refusal builds. A dialog must be confirmed before the next
 * request, or its old text could be read again.
 */
using static Trovano.AntiAddictionFailCode;

namespace Game.Tests.China;

/// <summary>The reasons for which a player is not let in, as he reads them.</summary>
public class RegisterTests : ChinaGame
{
    static string? Asked(string user, out bool? allowed)
    {
        bool? answer = null;
        AntiAddictionManager.Instance.IndentifyUser(user, may => answer = may, isOfflineLogin: false);
        PlayUntil(() => answer is not null || Publisher.Windows.Top is not null, atMost: 12);
        // If the register asks for an age, the window is left without one, and the answer is then
        // awaited. The answer stays null if none comes in time.
        if (Publisher.Windows.Top is Publisher.AgeWindow question)
        {
            question.Leave();
            PlayUntil(() => answer is not null, atMost: 5);
        }
        allowed = answer;
        return Scene.First<OstrixDialogUI>()?.DescTxt.Value;
    }

    static string Refusal(AntiAddictionFailCode code) => $"{Texts.Get("antiIndulged_fail")}\n(AA-{(int)code})";

    [Fact]
    public void Each_refusal_has_its_number()
    {
        Open("XIAOMI", "zoo");
        // The tuple is evaluated from left to right, so Asked has set allowed before it is read as
        // the second value.
        Assert.Equal((Refusal(LoginNoUserId), false), (Asked("", out bool? allowed), allowed));
        // The store asks for the account at once.
        Window<Publisher.AlertWindow>().Press(1);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        Frames(60);
        Assert.Equal((Refusal(VerifyRejected), false), (Asked("player", out allowed), allowed));
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        Frames(60);
        Application.NetworkReachable = false;
        Assert.Equal((Refusal(NoNetwork), false), (Asked("player", out allowed), allowed));
    }

    [Fact]
    public void A_register_that_never_answers_is_given_up_after_ten_seconds()
    {
        Open("XIAOMI", "zoo", online: false);
        bool? answer = null;
        double asked = Time.Real;
        AntiAddictionManager.Instance.IndentifyUser("player", may => answer = may, isOfflineLogin: false);
        // The wait allows 12 seconds so that the limit of 10 can be measured. The text here
        // carries no AA number, unlike the other refusals.
        PlayUntil(() => answer is not null, atMost: 12);
        Assert.Equal((false, 10, Texts.Get("antiIndulged_fail")), (answer, Math.Round(Time.Real - asked), Scene.First<OstrixDialogUI>()!.DescTxt.Value));
    }

    /// <summary>Without a network the time goes on, and the player is told only once.</summary>
    [Fact]
    public void A_lost_line_ends_no_play_and_wins_no_time()
    {
        Open("XIAOMI", "zoo", new(2026, 6, 5, 12, 10, 0, DateTimeKind.Utc));
        GoIn(age: 12);
        Publisher.Rules.Network = Application.NetworkReachable = false;
        Frames(120);
        Assert.Equal(Refusal(HeartbeatOffline), Scene.First<OstrixDialogUI>()!.DescTxt.Value);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        // From 12:10, 51 minutes lead to 13:01. The time has run on without a network, so the
        // final notice with the quit button is due.
        Pass(TimeSpan.FromMinutes(51));
        Frames(30);
        Assert.True(Scene.First<AntiAddictionUI>() is { QuitButton.On: true });
    }
}
