/*
 * Plays the scene in which the animal of a finished picture leaves its frame. Show fills in the
 * texts and the whole painting, then starts Wake, which runs the steps in real seconds: stillness,
 * a flash, a leap to the front, and last the header and drawer. The painting and the film overlap,
 * so Wake swaps the painted animal for the filmed model at the same spot and size. Close depends
 * on isReady, which Wake sets after the landing.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A full picture comes to life: the animal in it looks round, and steps over the frame.</summary>
sealed class PictureWakingScreen : WindowScreen
{
    const float Width = 600, Height = 480, From = 650, FilmSize = 720, StandsAt = 198;
    const float StillSeconds = 0.9f, FlashSeconds = 0.5f, StirSeconds = 1.1f, StepSeconds = 0.7f, BarkAfter = 0.3f;

    Painting painting = null!;
    Film film = null!;
    GameObject header = null!, confetti = null!, drawer = null!, flash = null!;
    Text called = null!, about = null!;
    bool isReady;

    [Template("Ostrix/Prefabs/UI/PictureWaking")]
    static GameObject Build() => Stage<PictureWakingScreen>(Hue.Violet, [], 700, static ui =>
    [
        Kit.Box("Confetti").Fill().And<Confetti>(static c => c.Pieces = 90).Is(out ui.confetti),
        Kit.Text("Header", "", Theme.Hero.At(66) with { Arc = 1500 }).BestFit().Term("pictureAlive").At(Bottom, 0, 1150, 560, 84).Is(out ui.header),
        Kit.Box("Painting").At(Bottom, 0, From, Width, Height).And<Painting>().Is(out ui.painting),
        Film.Of("Star", FilmSize, setup: static f => f.TurnedDegrees = 212).At(Bottom, 0, StandsAt).Is(out ui.film),
        Kit.Panel("Flash", Look.Plain, radius: 4).At(Bottom, 0, From + 16, Width - 32, Height - 32).Is(out ui.flash),
    ], static ui => Pages.Drawer(318,
        Kit.Text("Name", "", Theme.Head.At(42)).BestFit().Wide(Top, -26, 56, 40, 40).Is(out ui.called),
        Kit.Text("About", "", Theme.Body.At(23), wraps: true).BestFit().Wide(Top, -84, 64, 50, 50).Is(out ui.about),
        Pages.Footer(Kit.Button("Welcome", Hue.Green, "", style: Theme.Big.At(42)).Term("breedingTakeHome").OnClick(ui, static u => u.Close()), width: 400))
        .Is(out ui.drawer));

    /// <summary>
    /// The reward's GoodsId must name a known animal variant, as the result is used without a null
    /// check.
    /// </summary>
    public void Show(PuzzlePicture picture, RewardInfo won)
    {
        var animal = AnimalManager.Instance.GetAnimalVariant(won.GoodsId)!;
        called.Value = animal.Name;
        about.Value = won.IsLocked() ? won.GetLockedDesc() : animal.Flavour;
        painting.Show(picture);
        // Must follow painting.Show, which copies IsLeft from picture.IsAlive and would leave a
        // blank shape from the start if that is already true.
        painting.IsLeft = false;
        painting.Found = picture.Pieces;
        Run(Wake(animal));
    }

    Steps Wake(AnimalVariantMeta animal)
    {
        header.On = confetti.On = drawer.On = film.Object.On = flash.On = false;
        yield return RealSeconds(StillSeconds);

        // The animal stirs where it stands.
        flash.On = true;
        Run(Auto.ColorTo(flash.Get<Graphic>()!, Colour.White.WithAlpha(0), FlashSeconds, unscaled: true));
        // The painting now draws only a canvas-coloured silhouette, which the film covers.
        painting.IsLeft = true;
        film.Object.On = true;
        film.Show(() => AnimalLook.Build(animal.genusName.Name, animal.id));
        // Exactly where the animal is painted, and as large.
        var (feet, metre) = painting.Ground;
        // Needs film.Show first, as it reads the filmed model's scale. With 180 units to a painted
        // metre and a model scale of 0.5, small is 180 / (0.5 * 720) = 0.5.
        float small = metre / (film.Filmed<MeshRenderer>()!.Object.LocalScale.Y * FilmSize);
        Vector2 home = film.Object.Rect.AnchoredPosition, inFrame = new(0, From + feet - Film.GroundAt * FilmSize * small);
        Stand(inFrame, small);
        AudioGlobal.UIHatAppear();
        film.Filmed<Animator>()!.SetTrigger("isHappy");
        yield return RealSeconds(StirSeconds);

        AudioGlobal.UINewAnimalCollected();
        // The sine adds no height at either end and 150 units halfway. The loop stops before
        // drawing time 1, so the exact end is set after it.
        for (float time = 0; time < 1; time += Time.RealStep / StepSeconds)
        {
            float part = Ease.CubeInOut(time);
            Stand(Vector2.Lerp(inFrame, home, part) + new Vector2(0, 150 * MathF.Sin(time * MathF.PI)), small + (1 - small) * part);
            yield return NextFrame;
        }
        Stand(home, 1);
        header.On = confetti.On = drawer.On = isReady = true;
        yield return RealSeconds(BarkAfter);
        AudioGlobal.Bark(Object, animal.genusName, animal.id, 100, isSad: false, isBaby: false);
    }

    void Stand(Vector2 at, float size) => (film.Object.Rect.AnchoredPosition, film.Object.LocalScale) = (at, new(size));

    /// <summary>Does not close before the animal has stepped out, so that nobody misses it by a tap that came too early.</summary>
    public override void Close()
    {
        // Outside the zoo state it closes at once, even in mid-scene.
        if (isReady || GM.Instance.gameState != GameState.Zoo) base.Close();
    }
}
