using Publisher;

namespace Trovano;

/// <summary>Draws the windows that the publisher shows over the game. On a phone they would be drawn by the system.</summary>
[Order(-1000)]
public sealed class PublisherScreens : OstrixSingleton<PublisherScreens>
{
    const int OverEverything = 30000;

    GameObject canvas = null!;
    GameObject? screen, stillScreen;
    Still? still;
    Window? window;
    Action? back;
    TimeScale? standstill;

    public override void OnCreate()
    {
        base.OnCreate();
        canvas = Object.Add(new GameObject("Canvas") { Layer = Layers.UI });
        canvas.Add<Canvas>(c => c.SortingOrder = OverEverything);
    }

    /// <summary>Shows the publisher's top window.</summary>
    public void Follow()
    {
        var top = PublisherLink.Publisher.Windows.Top;
        if (top == window) return;
        screen.Live?.Destroy();
        if (top is PageWindow { IsCommunity: true }) SettingsManager.OpenKTPlay();
        else if (window is PageWindow { IsCommunity: true }) SettingsManager.Existing?.CloseKTPlay();
        window = top;
        UIEvents.Ask(this, top is not null);
        StopTheGame(top is VideoWindow);
        if (top is not null) canvas.Add(screen = Draw(top));
    }

    /// <summary>Stops game time during a film, so that nothing happens behind it that the player can't see.</summary>
    void StopTheGame(bool stops)
    {
        if (TimeManager.Existing is not { } time || stops == standstill is not null) return;
        if (stops) standstill = time.AddScale(0);
        else
        {
            time.RemoveScale(standstill);
            standstill = null;
        }
    }

    public override void OnUpdate()
    {
        // The window takes the back key, so that the game behind it does not react.
        if (window is { IsOpen: true } && Input.Take(Key.Escape)) back?.Invoke();
        Follow();
        FollowStill();
    }

    /// <summary>Shows the current advert inside a screen. It lies below the publisher's windows.</summary>
    void FollowStill()
    {
        var now = PublisherLink.Publisher.Adverts.Stills.FirstOrDefault();
        if (now == still) return;
        stillScreen.Live?.Destroy();
        still = now;
        if (now is null) return;
        canvas.Add(stillScreen = StillScreen.Build(now, canvas.Get<Canvas>()!.Scale));
        stillScreen.SiblingIndex = 0;
    }

    GameObject Draw(Window top)
    {
        (var made, back) = top switch
        {
            PurchaseWindow purchase => (PurchaseScreen.Build(purchase), purchase.Cancel),
            VideoWindow video => (VideoScreen.Build(video), video.Skip),
            AlertWindow alert => (AlertScreen.Build(alert), () => alert.Press(alert.Buttons.Count - 1)),
            AgeWindow age => (AgeCheckScreen.Build(age), age.Leave),
            YoungWindow young => (AlertScreen.Build(young), young.Correct),
            ExitWindow exit => (AlertScreen.Build(exit), exit.Stay),
            ShareWindow share => (ShareScreen.Build(share), share.Leave),
            ListWindow list => (ListScreen.Build(list), list.Leave),
            PageWindow page => (ListScreen.Build(page), (Action)page.Leave),
            _ => throw new ArgumentException($"there is no screen for a {top.GetType().Name}"),
        };
        return made;
    }
}
