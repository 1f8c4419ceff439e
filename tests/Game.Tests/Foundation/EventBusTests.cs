namespace Game.Tests.Foundation;

public class EventBusTests : FreshGame
{
    readonly List<string> heard = [];
    readonly GameObject listener;

    public EventBusTests() => listener = Scene.Add(new GameObject("listener"));

    static OstrixEventManager Bus => OstrixEventManager.Instance;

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
        Assert.Equal(["one first", "one second", "two second"], heard);

        heard.Clear();
        Post("third");
        Assert.Equal(["one third", "two third"], heard);
    }

    [Fact]
    public void Who_leaves_or_is_destroyed_hears_nothing_more()
    {
        var leaving = Scene.Add(new GameObject("leaving"));
        OstrixEventManager.EventItemCallBack hear = _ => heard.Add("leaving");
        Bus.Register("event", listener, _ => Bus.UnRegister("event", leaving, hear));
        Bus.Register("event", leaving, hear);
        Bus.Register("event", leaving, hear);
        var gone = Scene.Add(new GameObject("gone"));
        Bus.Register("event", gone, _ => heard.Add("gone"));
        gone.DestroyNow();

        Post("first");
        Assert.Empty(heard);
    }
}
