/*
 * Builds the splash screen: the evening picture with the title, the loading bar, a tip and the
 * version texts on it. Animator and Splash sit together on the picture. Splash sets the trigger
 * that starts the title's clip, and the clip's events name methods of Splash in return. The bar's
 * box and the tip start hidden, until Splash shows them.
 */
using static Engine.Anchor;

namespace Trovano;

static class SplashScene
{
    const float LogoSeconds = 0.8f;

    [Template("Scenes/Splash")]
    static GameObject Build()
    {
        var logo = TitleLogo.Build<LogoIntroController>();
        var picture = Kit.Box("Picture").Fill().And<SplashPicture>();
        // The bar gets only the first half of its range; the start screen's bar covers the rest.
        var (bar, percent) = (StartScreen.Bar(0, StartScreen.PartOfTheSplash), Kit.Text("Version", "", Theme.Tiny.In(Colour.White)));
        var tip = Kit.Text("Tip", "", Theme.Head.At(26).In(Colour.White), wraps: true).Term("firstCloudLoad").Wide(Bottom, 110, 70, 60, 60).Hidden();
        var notice = Kit.Text("VersionInfo", "", Theme.Small.At(22).In(Colour.White), wraps: true).Wide(Bottom, 62, 120, 40, 40);

        var splash = picture.With(
            logo,
            Kit.Box("Loading").Wide(Bottom, 190, 46, 110, 110).Hidden().With(bar.Fill()), tip,
            Kit.Box("ChinaSplash").Fill().With(notice),
            percent.Wide(Bottom, 30, 26));
        var animator = splash.Add<Animator>(a => (a.Controller, a.RealTime) = (Logo(logo), true));
        // The bar's own text is switched off by StartScreen.Bar, so the search must include hidden
        // objects.
        splash.Add<Splash>(s =>
        {
            (s.anim, s.loadingBar, s.loadingText, s.loadingTip) = (animator, bar.Get<Bar>(), bar.GetInChildren<Text>(hidden: true), tip.Get<Text>());
            (s.versionText, s.versionNotice) = (percent.Get<Text>(), notice.Get<Text>());
            (s.sfxWhoosh, s.sfxLaser, s.sfxBell) = ("SplashWhoosh", "SplashLaser", "SplashBell");
            // Long enough to read the bar. Most computers load the game sooner.
            s.minLoadTime = 1;
        });
        return new GameObject("Splash").With(Kit.Box("Canvas").And<Canvas>().With(splash));
    }

    /// <summary>The title falls into the picture and swings.</summary>
    static AnimatorController Logo(GameObject logo)
    {
        var fall = new Clip("logo", LogoSeconds)
        {
            Pose = (_, seconds, _) =>
            {
                // Slows the entrance down: at the clip's end, after 0.8 seconds, it has only
                // reached 0.48.
                var (size, alpha) = Entrance.Opening(seconds * 0.6f);
                logo.LocalScale = new(size);
                logo.GetOrAdd<CanvasGroup>().Alpha = alpha;
            },
            Events = [new(0.02f, "playAudioWhoosh"), new(0.25f, "playAudioLaser"), new(0.5f, "playAudioBell")],
        };
        var controller = new AnimatorController();
        var layer = controller.Layer();
        // Holds the title still until a trigger comes.
        layer.State("waiting", new("still", 1));
        layer.State("logo", fall);
        layer.On("global", "logo", blend: 0).On("china", "logo", blend: 0);
        return controller;
    }
}
