using Publisher;

namespace Trovano;

/// <summary>Where a phone would play an advert: a herd runs by until the time is up.</summary>
sealed class VideoScreen : Component
{
    static readonly string[] herd = ["buffalo", "zebra", "ostrich", "elephant", "lion", "giraffe"];

    const float Apart = 190, Speed = 210, Hop = 46, HopsASecond = 1.7f, Size = 170;

    VideoWindow video = null!;
    Text seconds = null!;
    UIRect bar = null!, ground = null!;
    int shown = -1;

    public static GameObject Build(VideoWindow window)
    {
        bool earns = window.Kind == AdKind.Rewarded;
        var seconds = Kit.Text("Seconds", "", Theme.Hero.At(110)).At(Anchor.Centre, 0, -150, 400, 130);
        var filling = Kit.Panel("Filling", Look.Filling, Hue.Gold).Fill();
        var ground = Kit.Box("Herd").Wide(Anchor.Centre, 60, 260);
        foreach (string animal in herd) ground.Add(Kit.Icon(animal, animal, Size).At(Anchor.Left));
        return Kit.Box("Video").Fill().With(
                Kit.Panel("Ground", Look.Picture, Hue.Blue, radius: 0).Fill(-400, -400, -400, -400),
                Kit.Text("Title", Texts.Get("testVideo"), Theme.Hero).Wide(Anchor.Top, -150, 110, 40, 40),
                Kit.Text("Text", Texts.Get("testVideoText"), Theme.Label, wraps: true).Wide(Anchor.Top, -270, 90, 60, 60),
                ground, seconds,
                Kit.Panel("Bar", Look.Track).Wide(Anchor.Bottom, 220, 34, 70, 70).With(filling),
                Kit.Button("Skip", Hue.Pale, Texts.Get(earns ? "testVideoSkipReward" : "testVideoSkip"), style: Theme.Label.At(27))
                    .OnClick(window.Skip).At(Anchor.Bottom, 0, 90, 420, 84))
            .And<VideoScreen>(s => (s.video, s.seconds, s.bar, s.ground) = (window, seconds.Get<Text>()!, filling.Rect, ground.Rect));
    }

    public override void OnUpdate()
    {
        int left = (int)Math.Ceiling(video.SecondsLeft);
        if (left != shown) seconds.Write($"{shown = left}");
        Auto.SetProgress(bar, 1 - (float)(video.SecondsLeft / video.Length));
        float way = (float)(video.Length - video.SecondsLeft), road = MathF.Max(ground.Width + Size, herd.Length * Apart);
        for (int i = 0; i < herd.Length; i++)
        {
            float x = (way * Speed + i * Apart) % road - Size;
            float height = MathF.Abs(MathF.Sin((way * HopsASecond + i * 0.37f) * MathF.PI)) * Hop;
            ground.Object.Child(i).Rect.AnchoredPosition = new(x, height);
        }
    }
}
