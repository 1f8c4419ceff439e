/*
 * Checks the order in which OstrixEventManager delivers events when callbacks post, register or
 * throw, and who is left out. Hear registers a callback that notes its own name and the event's
 * text in heard, and Post sends such a text. The tests then compare heard with the expected order,
 * and clear it before a further post.
 */
namespace Game.Tests.Foundation;

public class EventBusTests : FreshGame
{
    sealed class AnyScreen : Component;

    readonly List<string> heard = [];
    readonly GameObject listener;

    public EventBusTests() => listener = Scene.Add(new GameObject("listener"));

    static OstrixEventManager Bus => OstrixEventManager.Instance;

    /// <summary>
    /// The entry is added before then runs, so a callback that throws is still seen to have heard
    /// the event.
    /// </summary>
    void Hear(string who, Action<string>? then = null) => Bus.Register("event", listener, data =>
    {
        string what = EventDataUtils.GetValue(data, "nothing");
        heard.Add(who + " " + what);
        then?.Invoke(what);
    });

    static void Post(string what) => Bus.PostNotify("event", new OstrixAny<string>(what));

    [Fact]
    public void A_post_inside_a_callback_waits_until_all_have_heard_the_first()
    {
        Hear("one", what =>
        {
            if (what != "first") return;
            Post("second");
            Hear("newcomer");
        });
        Hear("two");

        Post("first");
        // The newcomer registers during "first" and misses "second" as well, although that is
        // delivered later; "third" is the first it hears.
        Assert.Equal(["one first", "two first", "one second", "two second"], heard);

        heard.Clear();
        Post("third");
        Assert.Equal(["one third", "two third", "newcomer third"], heard);
    }

    [Fact]
    public void Who_throws_silences_the_event_for_nobody_later()
    {
        Hear("one", what =>
        {
            if (what != "first") return;
            Post("second");
            throw new InvalidOperationException("a broken screen");
        });
        Hear("two");

        Assert.Throws<InvalidOperationException>(() => Post("first"));
        // The exception ends the delivery of "first", so "two" misses it, but the waiting "second"
        // still reaches both.
        Assert.Equal(["one first", "one second", "two second"], heard);

        heard.Clear();
        Post("third");
        Assert.Equal(["one third", "two third"], heard);
    }

    [Fact]
    public void Who_is_hidden_or_destroyed_hears_nothing()
    {
        var screen = Scene.Add<AnyScreen>("screen");
        screen.HearsWhenShown("event", () => heard.Add("screen"));
        var gone = Scene.Add(new GameObject("gone"));
        Bus.Register("event", gone, _ => heard.Add("gone"));
        gone.DestroyNow();

        screen.Object.On = false;
        Post("first");
        Assert.Empty(heard);
        screen.Object.On = true;
        Post("second");
        Assert.Equal(["screen"], heard);
    }
}
